using Lumo.Sponsors;

namespace Lumo.Tests.Sponsors;

public sealed class SponsorManagerTests
{
    [Fact]
    public void ARequestIsSignedAsTheServiceChecksIt() =>
        Assert.Equal("a4acc28b81598b7e5d84ebdc3e91710c", SponsorManager.Sign("123", """{"a":333}""", "1624339905", "abc"));

    [Fact]
    public void ATokenIsReadWithItsKey()
    {
        byte[] key = [.. Enumerable.Range(0, 16).Select(i => (byte)i)];
        using var aes = System.Security.Cryptography.Aes.Create();
        aes.Key = key;
        Assert.Equal("token", SponsorManager.Decrypt(Convert.ToBase64String(aes.EncryptCbc("token"u8.ToArray(), key)), key, key));
    }

    [Fact]
    public void AListIsGoodForADay()
    {
        Assert.True(SponsorManager.ShouldRepull(null));
        Assert.False(SponsorManager.ShouldRepull(new SponsorInfos { lastUpdateTime = DateTimeOffset.UtcNow.ToUnixTimeSeconds() }));
        Assert.True(SponsorManager.ShouldRepull(new SponsorInfos { lastUpdateTime = DateTimeOffset.UtcNow.AddDays(-1).ToUnixTimeSeconds() }));
    }

    [Fact]
    public void HigherPlansIncludeTheLower()
    {
        var manager = new SponsorManager();
        manager.SetCurrentSponsorInfos(new SponsorInfos
        {
            sponsors =
            [
                new SponsorSaveItem { name = "Ann", plans = [new SponsorPlanSaveItem { rankType = 1, rank = 50 }] },
                new SponsorSaveItem { name = "Bo", plans = [new SponsorPlanSaveItem { rankType = 1, rank = 15 }, new SponsorPlanSaveItem { rankType = 2, rank = 10 }] },
            ],
        });
        Assert.Equal(["Ann", "Bo"], manager.GetSponsorPlanNames(1, 15));
        Assert.Equal(["Ann"], manager.GetSponsorPlanNames(1, 30));
        Assert.Equal(["Bo"], manager.GetSponsorPlanNames(2, 10));
        Assert.False(manager.HasSponsorPlan("ann", 1, 50));
    }
}
