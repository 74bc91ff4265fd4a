namespace Lumo.Logic.Maps;

/// <summary>What a click on a map element does.</summary>
public abstract class MapElementBehaviourDefinition(string nsp, string name) : Definition(nsp, name)
{
    public sealed override string GetDefinitionType() => LogicDefinitionTypes.MAP_ELEMENT_BEHAVIOUR;
    public virtual void OnClick(IMapElement element) { }
}
