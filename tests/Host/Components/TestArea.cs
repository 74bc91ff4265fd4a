namespace Lumo.Host.Components;

public class TestArea(LevelEngine level) : TestComponent(level, "area"), IAreaComponent
{
    public TestModel Model { get; } = new();

    public IModelInterface GetAreaModelInterface() => Model;
}
