namespace Lumo.Engine.Tests.Game;

/// <summary>A buff that modifies its target.</summary>
public class TestBuff : BuffDefinition
{
    public TestBuff(string name, params PropertyModifier[] modifiers) : base("test", name)
    {
        foreach (var modifier in modifiers)
            AddModifier(modifier);
    }
}
