namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>The dream has turned: its water is blood.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.nightmareLevel)]
public class NightmareLevelBuff : BuffDefinition
{
    private static readonly Color blood = new(0.89f, 0, 0);
    private static readonly Color censoredBlood = new(0, 0, 0.5f);

    public NightmareLevelBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new NamespaceIDModifier(LogicStageProps.CLEAR_SOUND, SetOperator.Set, VanillaSoundID.agnoy, 0));
        AddModifier(ColorModifier.Override(VanillaAreaProps.WATER_COLOR, blood, 0));
        AddModifier(ColorModifier.Override(VanillaAreaProps.WATER_COLOR_CENSORED, censoredBlood, 0));
    }

    public override void PostAdd(Buff buff)
    {
        base.PostAdd(buff);
        UpdateCats(buff.Level);
    }

    public override void PostRemove(Buff buff)
    {
        base.PostRemove(buff);
        UpdateCats(buff.Level);
    }

    private static void UpdateCats(LevelEngine level)
    {
        foreach (var cat in level.FindEntities(VanillaCartID.nyanCat))
            NyanCat.UpdateNyaightmareToLevel(cat);
    }
}
