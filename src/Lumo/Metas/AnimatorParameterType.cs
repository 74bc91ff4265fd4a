/*
 * Tells apart the four kinds an animator parameter can have.
 */
namespace Lumo.Metas;

public enum AnimatorParameterType
{
    Trigger,
    Bool,
    Int,
    Float,
}
