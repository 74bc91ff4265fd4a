/*
 * Strengthens a note block's attack for 900 frames, with a timer that PostAdd creates and
 * PostUpdate runs.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Plays at the top of its voice.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.noteBlockLoud)]
public class NoteBlockLoudBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<FrameTimer> PROP_TIMER = new("timer");

    private const int TIME = 900;

    public NoteBlockLoudBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new FloatModifier(VanillaEntityProps.DAMAGE, NumberOperator.Multiply, 5, 0));
        AddModifier(new Vector3Modifier(VanillaEntityProps.SHOT_VELOCITY, NumberOperator.Multiply, Vector3.One * 2, 0));
        // Multiplied with the fivefold damage, this makes 25 times the damage over time.
        AddModifier(new FloatModifier(VanillaEntityProps.ATTACK_SPEED, NumberOperator.Multiply, 5, 0));
        AddModifier(new FloatModifier(VanillaEntityProps.RANGE, NumberOperator.Add, 800, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        buff.SetProperty(PROP_TIMER, new FrameTimer(TIME));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        // A missing timer counts as a finished one, so the buff cannot stay for good. One that
        // expires in Run is removed on the following update.
        if (buff.GetProperty(PROP_TIMER) is { Expired: false } timer)
            timer.Run();
        else
            buff.Remove();
    }
}
