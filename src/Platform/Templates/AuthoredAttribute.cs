namespace Lumo.Platform.Templates;

/// <summary>
/// Lets templates write a member that is not public. On a class: templates write it as an element inside a component, and each copy
/// of the object gets its own. What can be set publicly needs no mark.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Class)]
public sealed class AuthoredAttribute : Attribute;
