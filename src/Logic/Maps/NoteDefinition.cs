namespace Lumo.Logic.Maps;

/// <summary>A page of the story that the player reads.</summary>
public abstract class NoteDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => LogicDefinitionTypes.NOTE;
    /// <summary>The player leaves the note.</summary>
    public virtual void OnBack(INote note) { }
}
