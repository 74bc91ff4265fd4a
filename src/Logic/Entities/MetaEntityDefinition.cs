namespace Lumo.Logic.Entities;

/// <summary>An entity made from the content's data: properties and a list of behaviours, no code of its own.</summary>
public class MetaEntityDefinition(int type, string nsp, string name) : EntityDefinition(nsp, name)
{
    public override int Type => type;
}
