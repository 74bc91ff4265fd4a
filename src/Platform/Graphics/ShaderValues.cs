/*
 * Keeps pairs of a name's number and a vector in a small array that is searched from the front.
 * The setters and getters turn text into a number through ShaderName and share Set and TryGet,
 * which callers holding a number use directly.
 */
namespace Lumo.Platform.Graphics;

/// <summary>Named numbers for shaders: those of one renderer, or the global ones.</summary>
public sealed class ShaderValues
{
    /// <summary>The values that hold for everything drawn, unless a renderer has its own.</summary>
    public static ShaderValues Global { get; } = new();

    /// <summary>
    /// Only the first Count entries hold; those behind are leftovers or spare room.
    /// </summary>
    private (int Name, Vector4 Value)[] entries = [];

    public int Count { get; private set; }

    /// <summary>The colours and numbers set so far, in order of first setting.</summary>
    public ReadOnlySpan<(int Name, Vector4 Value)> Entries => entries.AsSpan(0, Count);

    /// <summary>
    /// Single numbers travel in X, with the rest 0.
    /// </summary>
    public void SetInt(string name, int value) => Set(ShaderName.Of(name), new(value, 0, 0, 0));
    public void SetFloat(string name, float value) => Set(ShaderName.Of(name), new(value, 0, 0, 0));
    public void SetColor(string name, Color value) => Set(ShaderName.Of(name), new(value.R, value.G, value.B, value.A));
    public void SetVector(string name, Vector4 value) => Set(ShaderName.Of(name), value);

    /// <summary>
    /// An unset name reads as 0, just like one set to 0.
    /// </summary>
    public float GetFloat(string name) => TryGet(ShaderName.Of(name), out var value) ? value.X : 0;
    public Color GetColor(string name) => TryGet(ShaderName.Of(name), out var v) ? new(v.X, v.Y, v.Z, v.W) : default;

    /// <summary>
    /// Keeps the array, so refilling needs no new memory.
    /// </summary>
    public void Clear() => Count = 0;

    public void CopyFrom(ShaderValues other)
    {
        // The old entries are about to be replaced, so a larger array is made without copying
        // them.
        if (entries.Length < other.Count)
            entries = new (int, Vector4)[other.entries.Length];
        other.Entries.CopyTo(entries);
        Count = other.Count;
    }

    internal bool TryGet(int name, out Vector4 value)
    {
        foreach (ref readonly var entry in Entries)
        {
            if (entry.Name == name)
            {
                value = entry.Value;
                return true;
            }
        }
        value = default;
        return false;
    }

    internal void Set(int name, Vector4 value)
    {
        // Overwriting in place keeps each name unique, so TryGet can stop at its first match.
        for (var i = 0; i < Count; i++)
        {
            if (entries[i].Name == name)
            {
                entries[i].Value = value;
                return;
            }
        }
        // Room grows from 0 to 4, then doubles: the fifth name makes it 8.
        if (Count == entries.Length)
            Array.Resize(ref entries, Math.Max(4, Count * 2));
        entries[Count++] = (name, value);
    }
}
