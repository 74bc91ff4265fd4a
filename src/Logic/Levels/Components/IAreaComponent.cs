namespace Lumo.Logic.Levels.Components;

/// <summary>The model of the area.</summary>
public interface IAreaComponent : ILevelComponent
{
    IModelInterface? GetAreaModelInterface();
}
