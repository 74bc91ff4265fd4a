namespace Lumo.Vanilla.GameContent.Enemies;

/// <summary>The base of what one kind of enemy does.</summary>
public abstract class EnemyBehaviour(string nsp, string name) : AIEntityBehaviour(nsp, name);
