using Lumo.Bench;

// Without arguments everything; otherwise the parts named: ./bench frames
var parts = new Dictionary<string, Action>
{
    ["frames"] = Frames.Measure,
};

foreach (var (name, measure) in parts)
{
    if (args.Length == 0 || args.Contains(name))
        measure();
}
return 0;
