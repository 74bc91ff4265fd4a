/*
 * Replays the scripted battles of Trials and reports which now go another way than in a kept run.
 * With "keep", Play turns every trial into text lines and writes them to kept.txt; a later run
 * plays the trials again and looks for lines the kept ones lack. With "show", it lists the state
 * behind one such line. It exits with 0 when nothing differs, 1 when a battle does and 2 when
 * nothing was kept.
 */
using System.Globalization;
using Lumo.Replays;

FullGame.Start();
var file = Path.Combine(AppContext.BaseDirectory, "kept.txt");
switch (args)
{
    case ["keep"]:
        File.WriteAllLines(file, Trials.All.SelectMany(Play));
        return 0;
    case ["show", var name, var tick]:
        var shown = Trials.All.First(trial => trial.Name.Contains(name, StringComparison.Ordinal));
        // First stops pulling, so the battle halts at that tick. The tick must be one the trial
        // yields, such as 250 for a "play" trial, or First throws.
        var level = shown.Play().First(moment => moment.Tick == int.Parse(tick, CultureInfo.InvariantCulture)).Level;
        foreach (var field in StateInspector.List(level.ToSerializable()))
            Console.WriteLine(field);
        return 0;
}
if (!File.Exists(file))
{
    Console.Error.WriteLine("Nothing was kept. Before the change: ./replays keep");
    return 2;
}

var kept = File.ReadLines(file).ToLookup(static line => line[..line.IndexOf(" at ", StringComparison.Ordinal)]);
var (played, changed) = (0, 0);
foreach (var trial in Trials.All.Where(trial => kept.Contains(trial.Name) && trial.Name.Contains(args.FirstOrDefault(""), StringComparison.Ordinal)))
{
    played++;
    if (Play(trial).Except(kept[trial.Name]).FirstOrDefault() is not { } first)
        continue;
    changed++;
    Console.WriteLine($"another way: {first}");
}
Console.WriteLine($"{played} battles, {changed} of them go another way");
return changed == 0 ? 0 : 1;

// A line for each moment: when it was, and the hash of all that a save would hold.
static List<string> Play(Trial trial)
{
    var moments = new List<string>();
    try
    {
        // Hash inside the loop: the trial goes on changing the same level once the next moment is
        // asked for.
        foreach (var (tick, level) in trial.Play())
            moments.Add($"{trial.Name} at {tick}: {StateInspector.Hash(level.ToSerializable()):x16}");
    }
    catch (Exception exception)
    {
        moments.Add($"{trial.Name} at its end: {exception.Message}");
    }
    return moments;
}
