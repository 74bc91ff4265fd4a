namespace Lumo.Logic.Modding;

/// <summary>Marks the definition of an option's widget.</summary>
public class AutoOptionWidgetDefinitionAttribute(string name) : DefinitionAttribute(name, LogicDefinitionTypes.OPTION_WIDGET);
