/*
 * Lets callers work with the buffs of a target without handling its list, to which nearly all
 * methods forward. Creation has two steps: NewBuff draws a number from the target's list and has
 * the level build the buff, and AddBuff puts it on. The AddBuff overloads for a definition, an
 * identifier or a class do both through the private Add and return the new buff, while the one for
 * a finished buff tells whether it was added.
 */
namespace Lumo.Engine.Buffs;

/// <summary>Gives, finds and takes away buffs on any target.</summary>
public static class BuffTargetExt
{
    /// <summary>Makes a buff for the target without putting it on.</summary>
    public static Buff NewBuff(this IBuffTarget target, BuffDefinition definition) =>
        target.GetLevel()!.CreateBuff(definition, target.Buffs.AllocBuffID());
    /// <summary>
    /// The target must belong to a level: the ! checks nothing at run time. A number once drawn is
    /// not handed back, so if buff 2 is never put on, the next one still gets 3.
    /// </summary>
    public static Buff NewBuff(this IBuffTarget target, NamespaceID id) => target.GetLevel()!.CreateBuff(id, target.Buffs.AllocBuffID());
    public static Buff NewBuff<T>(this IBuffTarget target) where T : BuffDefinition =>
        target.GetLevel()!.CreateBuff<T>(target.Buffs.AllocBuffID());

    /// <summary>
    /// The target goes along because its list does not know its owner, and the buff needs it for
    /// AddToTarget.
    /// </summary>
    public static bool AddBuff(this IBuffTarget target, Buff? buff) => target.Buffs.AddBuff(buff, target);
    public static Buff AddBuff(this IBuffTarget target, BuffDefinition definition) => target.Add(target.NewBuff(definition));
    public static Buff AddBuff(this IBuffTarget target, NamespaceID id) => target.Add(target.NewBuff(id));
    public static Buff AddBuff<T>(this IBuffTarget target) where T : BuffDefinition => target.Add(target.NewBuff<T>());

    /// <summary>
    /// False, with no hook or event run, when the buff is null or in another list.
    /// </summary>
    public static bool RemoveBuff(this IBuffTarget target, Buff? buff) => target.Buffs.RemoveBuff(buff);
    /// <summary>
    /// Pass a copy, such as the array from GetBuffs, and not target.Buffs itself: a removal changes
    /// the list, and walking on would throw.
    /// </summary>
    public static int RemoveBuffs(this IBuffTarget target, IEnumerable<Buff> buffs) => target.Buffs.RemoveBuffs(buffs);
    public static int RemoveBuffs(this IBuffTarget target, BuffDefinition? definition) => target.Buffs.RemoveBuffs(definition);
    public static int RemoveBuffs(this IBuffTarget target, NamespaceID? id) => target.Buffs.RemoveBuffs(id);
    public static int RemoveBuffs<T>(this IBuffTarget target) where T : BuffDefinition => target.Buffs.RemoveBuffs<T>();

    public static bool HasBuff(this IBuffTarget target, BuffDefinition? definition) => target.Buffs.HasBuff(definition);
    public static bool HasBuff(this IBuffTarget target, NamespaceID? id) => target.Buffs.HasBuff(id);
    public static bool HasBuff(this IBuffTarget target, Buff? buff) => target.Buffs.HasBuff(buff);
    public static bool HasBuff<T>(this IBuffTarget target) where T : BuffDefinition => target.Buffs.HasBuff<T>();

    public static Buff? GetFirstBuff(this IBuffTarget target, BuffDefinition? definition) => target.Buffs.GetFirstBuff(definition);
    public static Buff? GetFirstBuff(this IBuffTarget target, NamespaceID? id) => target.Buffs.GetFirstBuff(id);
    public static Buff? GetFirstBuff<T>(this IBuffTarget target) where T : BuffDefinition => target.Buffs.GetFirstBuff<T>();

    /// <summary>
    /// The array is separate from the list, so buffs may be added or removed while walking it.
    /// </summary>
    public static Buff[] GetBuffs(this IBuffTarget target, NamespaceID? id) => target.Buffs.GetBuffs(id);
    public static Buff[] GetBuffs(this IBuffTarget target, BuffDefinition? definition) => target.Buffs.GetBuffs(definition);
    public static Buff[] GetBuffs<T>(this IBuffTarget target) where T : BuffDefinition => target.Buffs.GetBuffs<T>();
    /// <summary>Appends to the caller's list.</summary>
    public static void GetBuffs<T>(this IBuffTarget target, List<Buff> results) where T : BuffDefinition =>
        target.Buffs.GetBuffsNonAlloc<T>(results);

    public static int GetBuffCount(this IBuffTarget target, NamespaceID? id) => target.Buffs.GetBuffCount(id);
    public static int GetBuffCount(this IBuffTarget target, BuffDefinition? definition) => target.Buffs.GetBuffCount(definition);
    public static int GetBuffCount<T>(this IBuffTarget target) where T : BuffDefinition => target.Buffs.GetBuffCount<T>();

    /// <summary>Appends to the caller's list.</summary>
    public static void GetAllBuffs(this IBuffTarget target, List<Buff> results) => target.Buffs.GetAllBuffs(results);
    public static ModelInsertion[] GetModelInsertions(this IBuffTarget target) => target.Buffs.GetModelInsertions();
    public static Buff? GetBuff(this IBuffTarget target, long id) => target.Buffs.GetBuff(id);

    /// <summary>
    /// The bool can be dropped, since AddBuff refuses only null. On return the modifiers are in
    /// force and AddToTarget has run.
    /// </summary>
    private static Buff Add(this IBuffTarget target, Buff buff)
    {
        target.AddBuff(buff);
        return buff;
    }
}
