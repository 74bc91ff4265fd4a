using System.Reflection;

namespace Lumo.ContentCheck;

/// <summary>All that the tables of identifiers ask of the game: the namespace of its content.</summary>
public class NamedGame : DispatchProxy
{
    public static IGlobalGame Create() => Create<IGlobalGame, NamedGame>();

    protected override object? Invoke(MethodInfo? method, object?[]? args) =>
        method?.Name == "get_" + nameof(IGlobalGame.DefaultNamespace) ? "lumo" : throw new NotSupportedException(method?.Name);
}
