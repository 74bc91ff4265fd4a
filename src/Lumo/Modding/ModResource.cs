namespace Lumo.Modding;

/// <summary>What was loaded of one mod's content: a list for each kind of document, nothing until one of that kind was read.</summary>
public sealed partial class ModResource(string nsp)
{
    public string Namespace { get; } = nsp;
}
