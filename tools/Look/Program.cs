using Lumo.Look;
using Lumo.Platform.Documents;

// Each kind of thing that can be looked at draws itself into one picture.
var kinds = new Dictionary<string, (string Usage, Func<string[], Lumo.Platform.Graphics.Picture> Draw)>
{
    ["sprite"] = ("FOLDER/NAME | FOLDER", SpriteSheet.Draw),
    ["model"] = ("NAME", ModelSheet.Draw),
    ["level"] = ("STAGE", Player.DrawLevel),
    ["play"] = ("STAGE", Player.DrawPlay),
    ["battle"] = ("STAGE", BattleShot.Draw),
    ["page"] = ("NAME", Player.DrawPage),
    ["sound"] = ("sounds/NAME | musics/NAME | sounds", SoundSheet.Draw),
};

Log.Written += (type, message, _) => Console.Error.WriteLine(type == LogType.Information ? message : $"{type}: {message}");
if (args.Length < 3 || !kinds.TryGetValue(args[0], out var kind))
{
    foreach (var (name, (usage, _)) in kinds)
        Console.Error.WriteLine($"./look {name} {usage} OUT.png");
    return 2;
}

try
{
    kind.Draw([args[1], .. args[3..]]).SavePng(args[2]);
    return 0;
}
catch (Exception e) when (e is DocumentException or Lumo.Platform.Graphics.GraphicsException or IOException)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}
