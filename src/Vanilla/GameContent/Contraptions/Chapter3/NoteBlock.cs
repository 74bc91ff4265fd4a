/*
 * Fires notes on a timer and keeps track of those still alive. UpdateAI drives the timer,
 * OnShootTick lets a shot through only below the limit, and Shoot takes the note made by the base
 * class, gives it parent, colour and lifetime, and stores its id on the block. The loud buff
 * raises the volume of the harp.
 */
namespace Lumo.Vanilla.GameContent.Contraptions.Chapter3;

/// <summary>Ten notes at once, each in its own colour. A boss's roar gives it an idea.</summary>
[AutoEntityBehaviourDefinition(VanillaContraptionNames.noteBlock)]
public partial class NoteBlock(string nsp, string name) : DispenserFamily(nsp, name)
{
    public static readonly NamespaceID ID = VanillaContraptionID.noteBlock;
    public static readonly VanillaEntityPropertyMeta<List<EntityID>> PROP_NOTE_CHILDREN = new("NoteChildren");

    private const int ATTACK_INTERVAL = 45;
    private const int MAX_NOTES = 10;
    private const float LOUD_VOLUME = 5;

    public override void Init(Entity entity)
    {
        base.Init(entity);
        InitShootTimer(entity);
    }

    protected override void UpdateAI(Entity entity)
    {
        base.UpdateAI(entity);
        ShootTick(entity);
    }

    protected override void UpdateLogic(Entity entity)
    {
        base.UpdateLogic(entity);
        entity.SetAnimationBool("Loud", IsLoud(entity));
    }

    public override void OnShootTick(Entity entity)
    {
        if (GetNoteChildren(entity) is { } notes)
        {
            // Ids of vanished notes stay in the list until this purge, so it has to come before
            // the count: ten ids with three notes gone leave seven, and the block fires again.
            notes.RemoveAll(note => !note.Exists(entity.Level));
            if (notes.Count >= MAX_NOTES)
                return;
        }
        base.OnShootTick(entity);
    }

    public override Entity? Shoot(Entity entity)
    {
        if (base.Shoot(entity) is not { } note)
            return null;
        note.SetParent(entity);
        // Only the hue is rolled; saturation and brightness stay full.
        note.SetTint(Color.FromHSV(note.RNG.NextFloat(), 1, 1));
        ResetNoteTimeout(entity, note);
        PlayHarpSound(entity);
        AddNoteChild(entity, note);
        return note;
    }

    protected override int GetTimerTime(Entity entity) => ATTACK_INTERVAL;

    /// <summary>It lives as long as it takes to cross the range.</summary>
    public static void ResetNoteTimeout(Entity noteblock, Entity note)
    {
        // Range divided by speed gives the ticks, rounded down: 805 / 10 becomes 80. A shot speed
        // of zero leaves the timeout as it was and avoids the division.
        if (noteblock.GetShotVelocity().Magnitude is > 0 and var speed)
            note.Timeout = (int)MathF.Floor(noteblock.GetRange() / speed);
    }

    /// <summary>
    /// The random argument lies between 0.5 and 1.5, so no two notes need sound alike.
    /// </summary>
    public static void PlayHarpSound(Entity entity) =>
        entity.PlaySound(VanillaSoundID.harp, 0.5f + entity.RNG.NextFloat(), IsLoud(entity) ? LOUD_VOLUME : 1);

    private static bool IsLoud(Entity entity) => entity.HasBuff(VanillaBuffID.Contraption.noteBlockLoud);

    public static List<EntityID>? GetNoteChildren(Entity entity) => entity.GetBehaviourField(ID, PROP_NOTE_CHILDREN);

    public static void AddNoteChild(Entity entity, Entity child)
    {
        // The first note creates the list. Later ones are added in place, which relies on the
        // getter handing out the stored list itself.
        if (GetNoteChildren(entity) is { } notes)
            notes.Add(new EntityID(child));
        else
            entity.SetBehaviourField(ID, PROP_NOTE_CHILDREN, [new EntityID(child)]);
    }
}
