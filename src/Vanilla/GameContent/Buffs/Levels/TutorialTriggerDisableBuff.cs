/*
 * Sets the level's trigger disable ID to the tutorial error for as long as the buff is there.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.tutorialTriggerDisable)]
public class TutorialTriggerDisableBuff : BuffDefinition
{
    public TutorialTriggerDisableBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new NamespaceIDModifier(LogicLevelProps.TRIGGER_DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.tutorial, 0));
}
