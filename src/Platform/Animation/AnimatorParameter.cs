namespace Lumo.Platform.Animation;

/// <summary>A value that decides what an animator does.</summary>
public sealed record AnimatorParameter(string Name, AnimatorParameterType Type, float Default);
