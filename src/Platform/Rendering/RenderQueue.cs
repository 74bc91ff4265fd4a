using Lumo.Platform.Graphics;

namespace Lumo.Platform.Rendering;

/// <summary>
/// Puts what a camera sees into drawing order. Groups sort as one piece among their neighbours, and their contents among
/// themselves. Lists are kept, so that a steady frame allocates nothing.
/// </summary>
internal sealed class RenderQueue
{
    private readonly List<Group> groups = [];
    private int used;
    private int sequence;

    /// <summary>The group that everything else lies in.</summary>
    public const int ROOT = 0;

    public void Begin()
    {
        used = 0;
        sequence = 0;
        NewGroup();
    }

    /// <summary>Opens a group inside another one.</summary>
    public int Open(int parent, int layer, int order, float depth)
    {
        var group = NewGroup();
        groups[parent].Add(new(Key(layer, order, depth), sequence++, null, group));
        return group;
    }

    public void Add(int group, int layer, int order, float depth, Renderer renderer) =>
        groups[group].Add(new(Key(layer, order, depth), sequence++, renderer, -1));

    public void AddMask(int group, SpriteMask mask) => groups[group].Masks.Add(mask);

    public void Draw(RenderContext context)
    {
        Draw(groups[ROOT], context);
        context.SetClip(null);
        context.Batch.SetStencil(StencilMode.Off);
    }

    private void Draw(Group group, RenderContext context)
    {
        group.Sort();
        var masked = false;
        foreach (ref readonly var entry in group.Entries)
        {
            if (entry.Renderer is not { } renderer)
            {
                Draw(groups[entry.Group], context);
                continue;
            }
            if (renderer.MaskInteraction != MaskInteraction.None && !masked)
            {
                CutMasks(group, context, StencilMode.Mark);
                masked = true;
            }
            context.SetClip(renderer.Clip);
            context.Batch.SetStencil(renderer.MaskInteraction switch
            {
                MaskInteraction.None => StencilMode.Off,
                MaskInteraction.VisibleInsideMask => StencilMode.Inside,
                _ => StencilMode.Outside,
            });
            renderer.Draw(context);
        }
        if (masked)
            CutMasks(group, context, StencilMode.Unmark);
    }

    private static void CutMasks(Group group, RenderContext context, StencilMode mode)
    {
        context.SetClip(null);
        context.Batch.SetStencil(mode);
        foreach (var mask in group.Masks)
            mask.Draw(context);
    }

    private int NewGroup()
    {
        if (used == groups.Count)
            groups.Add(new());
        groups[used].Clear();
        return used++;
    }

    private static ulong Key(int layer, int order, float depth)
    {
        // Far things first: the bits of a float, turned so that they sort as numbers.
        var bits = BitConverter.SingleToUInt32Bits(0 - depth);
        bits = (bits & 0x8000_0000) != 0 ? ~bits : bits | 0x8000_0000;
        return (ulong)(byte)layer << 48 | (ulong)(ushort)(Math.Clamp(order, short.MinValue, short.MaxValue) - short.MinValue) << 32 | bits;
    }

    private readonly record struct Entry(ulong Key, int Sequence, Renderer? Renderer, int Group) : IComparable<Entry>
    {
        public int CompareTo(Entry other) => Key != other.Key ? Key.CompareTo(other.Key) : Sequence.CompareTo(other.Sequence);
    }

    private sealed class Group
    {
        private Entry[] entries = new Entry[16];
        private int count;
        private bool isSorted;

        public List<SpriteMask> Masks { get; } = [];
        public ReadOnlySpan<Entry> Entries => entries.AsSpan(0, count);

        public void Add(in Entry entry)
        {
            if (count == entries.Length)
                Array.Resize(ref entries, count * 2);
            // Most parts of a figure come in the order they are drawn in.
            isSorted &= count == 0 || entries[count - 1].Key <= entry.Key;
            entries[count++] = entry;
        }

        public void Sort()
        {
            if (!isSorted)
                entries.AsSpan(0, count).Sort();
            isSorted = true;
        }

        public void Clear()
        {
            // Nothing that was destroyed may be held on to.
            Array.Clear(entries, 0, count);
            count = 0;
            isSorted = true;
            Masks.Clear();
        }
    }
}
