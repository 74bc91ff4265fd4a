namespace Lumo.Platform.Scenes;

/// <summary>Keeps things that are done with, to hand them out again instead of making new ones.</summary>
public sealed class Pool<T>(Func<T> create, Action<T>? taken = null, Action<T>? given = null, Action<T>? dropped = null, int most = 10000)
    where T : class
{
    private readonly List<T> idle = [];

    public int Count => idle.Count;

    /// <summary>An idle thing, or a new one. Things that were destroyed while they lay idle are passed over.</summary>
    public T Take()
    {
        var thing = TakeIdle() ?? create();
        taken?.Invoke(thing);
        return thing;
    }

    /// <summary>Gives a thing back; what finds no room is dropped.</summary>
    public void Give(T thing)
    {
        if (idle.Contains(thing))
            throw new InvalidOperationException($"{thing} was given back twice");
        given?.Invoke(thing);
        if (idle.Count < most)
            idle.Add(thing);
        else
            dropped?.Invoke(thing);
    }

    public void Clear()
    {
        foreach (var thing in idle)
            dropped?.Invoke(thing);
        idle.Clear();
    }

    private T? TakeIdle()
    {
        while (idle.Count > 0)
        {
            var last = idle[^1];
            idle.RemoveAt(idle.Count - 1);
            if (last is not IEngineObject { IsDestroyed: true })
                return last;
        }
        return null;
    }
}
