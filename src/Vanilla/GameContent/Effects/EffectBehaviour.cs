namespace Lumo.Vanilla.GameContent.Effects;

/// <summary>The base of everything that is seen more than it acts.</summary>
public abstract class EffectBehaviour(string nsp, string name) : EntityBehaviourDefinition(nsp, name);
