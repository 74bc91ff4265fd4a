using System.Globalization;
using Lumo.Bench;
using Lumo.Bench.Battle;
using Lumo.Bench.Frames;
using Lumo.Bench.Sounds;
using Lumo.Bench.Stages;
using Lumo.Playthrough;

// Without arguments everything; otherwise what has one of them in its name: ./bench battle sprites
// For whoever sets the game's numbers: ./bench stages [NAME], ./bench chapters [GAMES] [CHAPTER or STAGE..], ./bench powers STAGE POWER..,
// ./bench diary STAGE [SEED [PLAN]], ./bench puzzles [NAME], ./bench worth [NAME], ./bench starshards, ./bench cards STAGE, ./bench sounds [NAME]
if (args is [FullestFrame.COMMAND, var seen])
{
    FullestFrame.Print(seen);
    return;
}
if (args is ["sounds", .. var heard])
{
    LoudnessTable.Print(heard);
    return;
}
FullGame.Start();
NamespaceID[] realStages = [.. new[] { "prologue", "halloween_3", "dream_3", "castle_3", "mausoleum_3", "ship_3", "palace_3" }.Select(VanillaStageID.Get)];
NamespaceID[] fullStages = [.. new[] { "dream_11", "ship_11", "palace_11", "halloween_endless", "palace_endless" }.Select(VanillaStageID.Get)];
switch (args)
{
    case ["stages", .. var names]:
        StageTable.Print(names);
        return;
    case ["chapters", .. var names]:
        ChapterTable.Print(names);
        return;
    case ["powers", var stage, .. var powers]:
        StageTable.PrintPowers(VanillaStageID.Get(stage), powers.Select(static power => float.Parse(power, CultureInfo.InvariantCulture)));
        return;
    case ["diary", var stage, .. var seed]:
        var number = seed.Length > 0 ? int.Parse(seed[0], CultureInfo.InvariantCulture) : 1;
        Diary.Print(VanillaStageID.Get(stage), number, ChapterTable.FindPlan(seed.ElementAtOrDefault(1)));
        return;
    case ["puzzles", .. var names]:
        PuzzleTable.Print(names);
        return;
    case ["worth", .. var names]:
        WorthTable.Print(names);
        return;
    case ["cards", var stage]:
        PowerTable.Print(VanillaStageID.Get(stage));
        return;
    case ["starshards"]:
        EvocationTable.Print();
        return;
}

Measurement[] all =
[
    new TickRate(), new TickGrowth(), new TickAllocation(), .. realStages.Select(static stage => new StageAllocation(stage)), new SaveTime(), new RestoreTime(),
    .. fullStages.Select(static stage => new FullestBattle(stage)), .. fullStages.Select(static stage => new FullestFrame(stage)),
    new CollisionStep(1), new CollisionStep(2), new CollisionRatio(),
    new AnimatedFigures(), new BattleFrame(night: false), new BattleFrame(night: true),
    new StartTime(), new PageFrame(draws: false), new PageFrame(draws: true),
    .. from effects in new[] { false, true } from size in new[] { 4, 32, 64, 128 } select new SpritesInAFrame(size, effects),
];
var chosen = all.Where(m => args.Length == 0 || args.Any(arg => m.Name.Contains(arg, StringComparison.OrdinalIgnoreCase))).ToArray();
var width = chosen.Select(m => m.Name.Length).DefaultIfEmpty().Max();

foreach (var measurement in chosen)
{
    var figure = measurement.Measure();
    var digits = figure < 100 ? "0.0#" : "#,0";
    var line = measurement.Line is { } wanted ? $"{(wanted.Holds(figure) ? "" : "MISSED ")}{wanted}" : "";
    Console.WriteLine(
        $"{measurement.Name.PadRight(width)}  {figure.ToString(digits, CultureInfo.InvariantCulture),10} {measurement.Unit,-9} {line}".TrimEnd());
}
if (args.Length == 0)
{
    Console.WriteLine();
    StageTable.Print([]);
}
