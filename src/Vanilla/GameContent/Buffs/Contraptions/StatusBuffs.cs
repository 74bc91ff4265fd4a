namespace Lumo.Vanilla.GameContent.Buffs.Contraptions;

/// <summary>Sleeps through the day.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.nocturnal)]
public class NocturnalBuff : BuffDefinition
{
    public NocturnalBuff(string nsp, string name) : base(nsp, name)
    {
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.nocturnal, VanillaModelID.nocturnal);
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
    }
}

/// <summary>A copy, and grey as one.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.imitated)]
public class ImitatedBuff : BuffDefinition
{
    private const int LATE = 1000;

    public ImitatedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(LogicEntityProps.GRAYSCALE, true, 0));
        AddModifier(ColorModifier.Override(LogicEntityProps.LIGHT_COLOR, Color.White, LATE));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.hellfireCursed)]
public class HellfireCursedBuff : BuffDefinition
{
    public HellfireCursedBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new NamespaceIDModifier(VanillaContraptionProps.FRAGMENT_ID, SetOperator.Set, VanillaFragmentID.hellfireCursed, 0));
        AddModifier(ColorModifier.Override(LogicEntityProps.LIGHT_COLOR, new Color(0, 1, 0), 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.psychicShackled)]
public class PsychicShackledBuff : BuffDefinition
{
    public PsychicShackledBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.AI_FROZEN, true, 0));
        AddModelInsertion(LogicModelHelper.ANCHOR_CENTER, VanillaModelKeys.psychicShackled, VanillaModelID.shackled);
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.skywardBeaconNight)]
public class SkywardBeaconNightBuff : BuffDefinition
{
    public SkywardBeaconNightBuff(string nsp, string name) : base(nsp, name) => AddModifier(new NamespaceIDModifier(
        VanillaContraptionProps.FRAGMENT_ID, SetOperator.SetIfNotNull, VanillaFragmentID.skywardBeaconNight, 0));
}

/// <summary>A carrier hides under its passenger.</summary>
[AutoBuffDefinition(VanillaBuffNames.Contraption.carryingOther)]
public class CarryingOtherBuff : BuffDefinition
{
    public CarryingOtherBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new BooleanModifier(VanillaEntityProps.INVISIBLE, true, 0));
        AddModifier(new BooleanModifier(EngineEntityProps.INVINCIBLE, true, 0));
        AddModifier(new BooleanModifier(VanillaEntityProps.NO_HELD_TARGET, true, 0));
    }
}

[AutoBuffDefinition(VanillaBuffNames.Contraption.carriedByLilyPad)]
public class CarriedByLilyPadBuff : BuffDefinition
{
    private const int LATE = 1000;

    public CarriedByLilyPadBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new IntModifier(VanillaEntityProps.WATER_INTERACTION, IntegerOperator.Set, WaterInteraction.NONE, LATE));
}
