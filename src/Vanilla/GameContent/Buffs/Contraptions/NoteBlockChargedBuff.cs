/*
 * Covers a note block in white that fades over 90 frames, then removes itself. PROP_TIME counts
 * up, and UpdateColor turns it into the offset's alpha.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Still rings from a roar.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.noteBlockCharged)]
public class NoteBlockChargedBuff : BuffDefinition
{
    public static readonly VanillaBuffPropertyMeta<int> PROP_TIME = new("Time");
    public static readonly VanillaBuffPropertyMeta<Color> PROP_COLOR_OFFSET = new("ColorOffset");

    private const int TIME = 90;

    public NoteBlockChargedBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new ColorModifier(EngineEntityProps.COLOR_OFFSET, PROP_COLOR_OFFSET, 0));

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        // Reads the time instead of assuming zero, so a buff added with a time already set starts
        // partly faded.
        UpdateColor(buff, buff.GetProperty(PROP_TIME));
    }

    public override void PostUpdate(Buff buff)
    {
        base.PostUpdate(buff);
        var time = buff.GetProperty(PROP_TIME) + 1;
        buff.SetProperty(PROP_TIME, time);
        UpdateColor(buff, time);
        if (time >= TIME)
            buff.Remove();
    }

    /// <summary>
    /// Alpha falls from 1 at time 0 to 0.5 at 45 and 0 at 90, where the buff ends.
    /// </summary>
    private static void UpdateColor(Buff buff, int time) => buff.SetProperty(PROP_COLOR_OFFSET, new Color(1, 1, 1, 1 - time / (float)TIME));
}
