namespace Lumo.Engine.Models;

/// <summary>An object that may be shown; a level runs as well with no view at all.</summary>
public interface IHasModel
{
    IModelInterface? GetModelInterface();
}
