namespace Lumo.Platform.Templates;

/// <summary>Keeps a public member out of templates and copies: something that only the running game knows.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class NotAuthoredAttribute : Attribute;
