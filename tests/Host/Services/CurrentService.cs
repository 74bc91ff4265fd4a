using System.Reflection;

namespace Lumo.Host.Services;

/// <summary>Passes each call on to the service of the running test's game.</summary>
public class CurrentService : DispatchProxy
{
    private Func<object> find = null!;

    public static T Of<T>() where T : class
    {
        var proxy = Create<T, CurrentService>();
        ((CurrentService)(object)proxy).find = static () => TestGame.Current.Get<T>();
        return proxy;
    }

    protected override object? Invoke(MethodInfo? method, object?[]? args) =>
        // Tables of identifiers ask for it before there is any game.
        method!.Name == "get_" + nameof(IGlobalGame.DefaultNamespace)
            ? GameSetup.NAMESPACE
            : method.Invoke(find(), BindingFlags.DoNotWrapExceptions, null, args, null);
}
