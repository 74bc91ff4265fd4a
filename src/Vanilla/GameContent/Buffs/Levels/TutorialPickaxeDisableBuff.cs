/*
 * Sets the level's pickaxe disable ID to the tutorial error for as long as the buff is there.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

[AutoBuffDefinition(VanillaBuffNames.Level.tutorialPickaxeDisable)]
public class TutorialPickaxeDisableBuff : BuffDefinition
{
    public TutorialPickaxeDisableBuff(string nsp, string name) : base(nsp, name) =>
        AddModifier(new NamespaceIDModifier(LogicLevelProps.PICKAXE_DISABLE_ID, SetOperator.Set, VanillaBlueprintErrors.tutorial, 0));
}
