namespace Lumo.Platform.Scenes;

/// <summary>
/// The active components that answer one kind of call, in the order in which they became active. It may change while it is
/// called: who comes in waits for the next time, who leaves is passed over.
/// </summary>
internal sealed class CallList(ComponentCalls call)
{
    private readonly List<Component?> members = [];
    private readonly Dictionary<Component, int> places = [];
    private int gaps;

    public void Add(Component component)
    {
        if ((component.Calls & call) != 0 && places.TryAdd(component, members.Count))
            members.Add(component);
    }

    public void Remove(Component component)
    {
        if ((component.Calls & call) == 0 || !places.Remove(component, out var place))
            return;
        members[place] = null;
        gaps++;
    }

    public void Call(Action<Component, float> make, float time)
    {
        var count = members.Count;
        for (var i = 0; i < count; i++)
        {
            if (members[i] is { } component)
                Guard(component, make, time);
        }
        if (gaps > 16 && gaps > members.Count / 4)
            Compact();
    }

    /// <summary>Calls each member and lets it go; who comes in meanwhile has its turn too.</summary>
    public void CallOnce(Action<Component> make)
    {
        for (var i = 0; i < members.Count; i++)
        {
            if (members[i] is not { } component)
                continue;
            Remove(component);
            Guard(component, static (c, make) => make(c), make);
        }
        members.Clear();
        gaps = 0;
    }

    public static void Guard<T>(Component component, Action<Component, T> call, T argument)
    {
        try
        {
            call(component, argument);
        }
        catch (Exception e)
        {
            // One faulty component must not stop the frame.
            Log.LogError($"{component.GetType().Name} on \"{component.Object.Path}\": {e.Message}");
            Log.LogException(e);
        }
    }

    private void Compact()
    {
        members.RemoveAll(static m => m is null);
        gaps = 0;
        for (var i = 0; i < members.Count; i++)
            places[members[i]!] = i;
    }
}
