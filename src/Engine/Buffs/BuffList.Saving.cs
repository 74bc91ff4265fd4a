namespace Lumo.Engine.Buffs;

public partial class BuffList
{
    public SerializableBuffList ToSerializable() => new()
    {
        buffs = [.. buffs.Select(buff => buff.ToSerializable())],
        currentBuffID = currentBuffID,
    };

    /// <summary>The first pass: the buffs come back as they were, and their modifiers are in force again. No hooks run.</summary>
    public void InitFromSerializable(SerializableBuffList? seri, LevelEngine level, IBuffTarget target)
    {
        if (seri is null)
            return;
        while (buffs.Count > 0)
        {
            buffs[^1].OnPropertyChanged -= modifierLibrary.CallPropertyChanged;
            Strike(buffs[^1]);
        }
        foreach (var saved in seri.buffs ?? [])
        {
            if (Buff.CreateFromSerializable(saved, level, target) is not { } buff)
                continue;
            buff.OnPropertyChanged += modifierLibrary.CallPropertyChanged;
            Enlist(buff);
        }
        currentBuffID = seri.currentBuffID;
        ReevaluateModifierCaches();
    }

    /// <summary>The second pass, when all targets and buffs of the level are there.</summary>
    public void LoadFromSerializable(SerializableBuffList? seri)
    {
        foreach (var buff in buffs)
        {
            if (seri?.buffs?.Find(saved => saved.id == buff.ID) is { } found)
                buff.LoadFromSerializable(found);
        }
    }

    private void ReevaluateModifierCaches()
    {
        modifierLibrary.ClearModifierCaches();
        foreach (var buff in buffs)
            modifierLibrary.AddModifierCaches(GetModifierItems(buff));
    }
}
