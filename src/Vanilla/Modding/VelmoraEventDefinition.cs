namespace Lumo.Vanilla.Modding;

/// <summary>Something that happens by chance when the random-event contraption is released.</summary>
public abstract class VelmoraEventDefinition(string nsp, string path, string name, string description, float weight) : Definition(nsp, path)
{
    public const string DEFINITION_TYPE = "lumo:velmora_event";

    public string EventName { get; set; } = name;
    public string EventDescription { get; set; } = description;
    public float Weight { get; set; } = weight;

    public override string GetDefinitionType() => DEFINITION_TYPE;

    /// <summary>Happens in the level of the contraption that released it.</summary>
    public abstract void Run(Entity contraption, RandomGenerator rng);
}
