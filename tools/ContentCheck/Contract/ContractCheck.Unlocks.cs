/*
 * Compares each enemy's unlock condition with the first story day that FirstDays works out for it
 * from waves, machines and the companions file. An enemy is reported when no day brings it, or
 * when its condition is anything but the clearing of that day. Stages of the arcade are reported
 * when their metadata holds no unlock conditions.
 */
using Lumo.Engine.Entities;

namespace Lumo.ContentCheck.Contract;

/// <summary>What is there before its time, or never.</summary>
internal sealed partial class ContractCheck
{
    /// <summary>Enemies are drawn for endless nights and stand in the almanac from the day on that they were first met.</summary>
    private IEnumerable<MissingContent> FindUnlocks()
    {
        var days = new FirstDays(mod, ReadCompanions());
        foreach (var enemy in Entities.Where(static entity => entity.Type == EntityTypes.ENEMY))
        {
            var day = days.Of(new NamespaceID(mod.Namespace, enemy.ID));
            if (day is null)
                yield return MissingContent.At(places[enemy.ID], "unlock", enemy.ID,
                    $"no day of the story brings it. If somebody else does, {COMPANIONS} can say who");
            else if (!FirstDays.Opens(enemy.Unlock, day))
                yield return MissingContent.At(places[enemy.ID], "unlock", enemy.ID,
                    $"it is first met on {day.Path}, so it wants unlock=\"{LogicUnlockID.GetLevelClearUnlock(day).Path}\"");
        }
        foreach (var stage in (mod.ArcadeMetaList?.metas ?? []).Select(machine => machine.StageID).OfType<NamespaceID>())
        {
            if (mod.StageMetaList?.metas.FirstOrDefault(meta => meta.ID == stage.Path) is { UnlockConditions: null })
                yield return new MissingContent("unlock", stage.Path, "VanillaStageID", Message: "no day of the story opens this game of the arcade");
        }
    }

    /// <summary>
    /// The line "bat:cave owl" gives the pairs (bat, cave) and (bat, owl). Lines that start with #
    /// or have no colon are skipped, and a missing file gives no pairs. The part before the colon
    /// is not trimmed, so a space there becomes part of the ID.
    /// </summary>
    private IEnumerable<(NamespaceID Enemy, NamespaceID With)> ReadCompanions() =>
        from line in File.Exists(COMPANIONS) ? File.ReadLines(COMPANIONS) : []
        where !line.StartsWith('#') && line.Contains(':')
        let pair = line.Split(':', 2)
        from other in pair[1].Split(' ', StringSplitOptions.RemoveEmptyEntries)
        select (new NamespaceID(mod.Namespace, pair[0]), new NamespaceID(mod.Namespace, other));
}
