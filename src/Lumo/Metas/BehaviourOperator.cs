namespace Lumo.Metas;

/// <summary>What a behaviour element does to the list that came from the templates.</summary>
public enum BehaviourOperator
{
    Add = 0,
    Remove = 1,
    Replace = 2,
}
