namespace Lumo.Platform.Animation;

/// <summary>What a parameter holds; a trigger is a bool that a transition uses up.</summary>
public enum AnimatorParameterType
{
    Float,
    Int,
    Bool,
    Trigger,
}
