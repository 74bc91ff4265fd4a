/*
 * Keeps the list of supporters and answers who has which plan. PullSponsors reads the cache file
 * and uses it if it is from today; otherwise it fetches the list, lets MakeInfos reduce it to
 * names and known plans, puts it into currentSponsors and writes the cache. GetSponsorPlanNames
 * and HasSponsorPlan read only currentSponsors, so they find nobody until it is set.
 */
using Lumo.Platform.Scenes;

namespace Lumo.Sponsors;

/// <summary>Knows who pays for the game. It asks once a day, and only where a service is set up.</summary>
public sealed partial class SponsorManager : GameComponent
{
    private const string CACHE_FILE = "sponsors.dat";
    private const string NO_NEED = "No need to pull";

    /// <summary>
    /// Null until a pull or SetCurrentSponsorInfos fills it; the queries take null for an empty
    /// list.
    /// </summary>
    private SponsorInfos? currentSponsors;
    /// <summary>
    /// Built from the four plan fields by the first MakeInfos and then kept, so those must be set
    /// before it; later changes to them have no effect.
    /// </summary>
    private SponsorPlans? plans;

    /// <summary>The service's identifiers of the plans, as <see cref="SponsorPlans"/> takes them.</summary>
    public string sensorPlan = string.Empty;
    public string furnacePlan = string.Empty;
    public string gunpowderBarrelPlan = string.Empty;
    public string blastFurnacePlan = string.Empty;

    /// <summary>Never fails: without a list nobody is thanked.</summary>
    public async Task PullSponsors(TaskProgress progress)
    {
        var cache = LoadSponsorsCache();
        try
        {
            // An old cache is not put to use, so when the request fails currentSponsors keeps what
            // it held before.
            var isOld = ShouldRepull(cache);
            if (!isOld)
                SetCurrentSponsorInfos(cache);
            if (!isOld || baseUrl.Length == 0)
            {
                progress.SetProgress(1, NO_NEED);
                return;
            }
            var infos = MakeInfos(await GetAllSponsors(progress));
            // Set before saving: if the file cannot be written, the new list is in use all the
            // same, and only the cache stays old.
            SetCurrentSponsorInfos(infos);
            SaveSponsorsCache(infos);
        }
        catch (Exception exception)
        {
            Log.LogError($"更新赞助者名单时出现错误：{exception}");
        }
    }

    public string[] GetSponsorPlanNames(int rankType, int rank) =>
        [.. (currentSponsors?.sponsors ?? []).Where(sponsor => HasPlan(sponsor, rankType, rank)).Select(sponsor => sponsor.name ?? string.Empty)];

    /// <summary>
    /// The name must match exactly, case included. Where several supporters share a name, one with
    /// the plan is enough.
    /// </summary>
    public bool HasSponsorPlan(string name, int rankType, int rank) =>
        Array.Exists(currentSponsors?.sponsors ?? [], sponsor => sponsor.name == name && HasPlan(sponsor, rankType, rank));

    public void SetCurrentSponsorInfos(SponsorInfos? infos) => currentSponsors = infos;

    /// <summary>Once on each day of the player's calendar.</summary>
    public static bool ShouldRepull(SponsorInfos? infos) =>
        infos is null || DateTimeOffset.FromUnixTimeSeconds(infos.lastUpdateTime).ToLocalTime().Date != DateTimeOffset.Now.Date;

    /// <summary>
    /// A higher rank includes the lower ones of its own type: rank 30 meets a question for 15, but
    /// not one for 50 or for another type.
    /// </summary>
    private static bool HasPlan(SponsorSaveItem sponsor, int rankType, int rank) =>
        Array.Exists(sponsor.plans ?? [], plan => plan.rankType == rankType && plan.rank >= rank);

    private static string GetSponsorCacheFilePath() => Path.Combine(Main.DataFolder, CACHE_FILE);

    /// <summary>
    /// A missing file and an unreadable one both give null, which ShouldRepull takes as old, so a
    /// damaged cache leads to a new request.
    /// </summary>
    private static SponsorInfos? LoadSponsorsCache()
    {
        try
        {
            var path = GetSponsorCacheFilePath();
            return File.Exists(path) ? SerializeHelper.FromBson<SponsorInfos>(Main.FileManager.ReadStringFile(path)) : null;
        }
        catch (Exception exception)
        {
            Log.LogError($"加载赞助者名单缓存时出现错误：{exception}");
            return null;
        }
    }

    /// <summary>
    /// Catches nothing itself; a failed write ends in the catch of PullSponsors.
    /// </summary>
    private static void SaveSponsorsCache(SponsorInfos infos)
    {
        var path = GetSponsorCacheFilePath();
        FileHelper.ValidateDirectory(path);
        Main.FileManager.WriteStringFile(path, SerializeHelper.ToBson(infos));
    }

    // Only those whose plans the game knows.
    private SponsorInfos MakeInfos(IEnumerable<SponsorItem> items)
    {
        plans ??= new SponsorPlans(sensorPlan, furnacePlan, gunpowderBarrelPlan, blastFurnacePlan);
        // The first filter makes the later uses of User and Plans valid. The last one drops those
        // who are left without a known plan.
        return new SponsorInfos
        {
            lastUpdateTime = DateTimeOffset.UtcNow.ToUnixTimeSeconds(),
            sponsors = [.. items.Where(item => item is { Plans: not null, User: not null })
                .Select(item => new SponsorSaveItem
                {
                    name = item.User!.Name ?? string.Empty,
                    plans = [.. item.Plans!.Select(Find).OfType<SponsorPlanSaveItem>()],
                })
                .Where(sponsor => sponsor.plans!.Length > 0)],
        };

        // Null for an unknown plan; OfType then leaves it out.
        SponsorPlanSaveItem? Find(Plan? plan) => plans.TryGetPlanByID(plan?.PlanID, out var found)
            ? new SponsorPlanSaveItem { rank = found.Rank, rankType = found.RankType }
            : null;
    }
}
