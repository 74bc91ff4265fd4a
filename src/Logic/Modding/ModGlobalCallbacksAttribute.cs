namespace Lumo.Logic.Modding;

/// <summary>Marks a set of global rules, an <see cref="IGlobalCallbacks"/>. Start-up makes one and lets it register its triggers.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public class ModGlobalCallbacksAttribute : Attribute;
