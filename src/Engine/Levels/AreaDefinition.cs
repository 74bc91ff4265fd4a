namespace Lumo.Engine.Levels;

/// <summary>The place of a level: its lawn, its ground and what happens there.</summary>
public abstract class AreaDefinition(string nsp, string name) : Definition(nsp, name)
{
    private readonly List<NamespaceID?> grids = [];
    private readonly List<PropertyModifier> modifiers = [];

    public sealed override string GetDefinitionType() => EngineDefinitionTypes.AREA;

    public virtual void Setup(LevelEngine level) { }

    /// <summary>After a saved level came back.</summary>
    public virtual void PostLoad(LevelEngine level) { }
    public virtual void PrepareForBattle(LevelEngine level) { }
    public virtual void PostHugeWaveEvent(LevelEngine level) { }
    public virtual void PostFinalWaveEvent(LevelEngine level) { }
    public virtual void Update(LevelEngine level) { }
    public virtual float GetGroundY(LevelEngine level, float x, float z) => 0;

    /// <summary>A grid definition for each cell, lane by lane from the top; null leaves the cell without one.</summary>
    public void SetGridLayout(NamespaceID?[] layout)
    {
        grids.Clear();
        grids.AddRange(layout);
    }

    public NamespaceID?[] GetGridLayout() => [.. grids];

    public PropertyModifier[] GetModifiers() => [.. modifiers];

    /// <summary>Changes a level property for as long as the area is the level's.</summary>
    public void AddModifier(PropertyModifier modifier) => modifiers.Add(modifier);
}
