namespace CustomBuilder;

/// <summary>Something that is done before a build.</summary>
public interface IBuilderStep
{
    void Execute();
}
