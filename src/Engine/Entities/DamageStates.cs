namespace Lumo.Engine.Entities;

/// <summary>How a damage goes on after the steps before it.</summary>
public static class DamageStates
{
    /// <summary>There is no damage to this part, and no result.</summary>
    public const int BREAK = 0;
    public const int CONTINUE = 1;
    /// <summary>The result stands as it is, and health stays.</summary>
    public const int RETURN = 2;
}
