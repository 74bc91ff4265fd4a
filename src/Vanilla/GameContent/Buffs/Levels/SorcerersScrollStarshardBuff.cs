/*
 * Replaces the starshard icon with the combat sprite and the held starshard type with the combat
 * one, both with Set, so the former values are not blended in.
 */
namespace Lumo.Vanilla.GameContent.Buffs.Levels;

/// <summary>Starshards become fists.</summary>
[AutoBuffDefinition(VanillaBuffNames.Level.sorcerersScrollStarshard)]
public class SorcerersScrollStarshardBuff : BuffDefinition
{
    public SorcerersScrollStarshardBuff(string nsp, string name) : base(nsp, name)
    {
        AddModifier(new SpriteReferenceModifier(LogicAreaProps.STARSHARD_ICON, SetOperator.Set, VanillaSprites.combat));
        AddModifier(new NamespaceIDModifier(LogicLevelProps.STARSHARD_HELD_TYPE, SetOperator.Set, VanillaHeldTypes.combat, 0));
    }
}
