/*
 * Checks the sponsor list from request to lookup without a network. The pure steps, signing,
 * decrypting and judging a list's age, are called directly with fixed input. Lookups run on a list
 * set by hand. Fetching goes through Ask, which gives the manager a Service as its HTTP handler;
 * that handler counts the requests, checks the form of each and answers from a function.
 */
using System.Net;
using System.Net.Http;
using Lumo.Sponsors;

namespace Lumo.Tests.Sponsors;

public sealed class SponsorManagerTests
{
    [Fact]
    public void A_request_is_signed_as_the_service_checks_it() =>
        Assert.Equal("a4acc28b81598b7e5d84ebdc3e91710c", SponsorManager.Sign("123", """{"a":333}""", "1624339905", "abc"));

    [Fact]
    public void A_token_is_read_with_its_key()
    {
        // The bytes 0 to 15 serve as both key and initialization vector, so Decrypt gets the same
        // array twice.
        byte[] key = [.. Enumerable.Range(0, 16).Select(i => (byte)i)];
        using var aes = System.Security.Cryptography.Aes.Create();
        aes.Key = key;
        Assert.Equal("token", SponsorManager.Decrypt(Convert.ToBase64String(aes.EncryptCbc("token"u8.ToArray(), key)), key, key));
    }

    [Fact]
    public void A_list_is_good_for_a_day()
    {
        Assert.True(SponsorManager.ShouldRepull(null));
        Assert.False(SponsorManager.ShouldRepull(new SponsorInfos { lastUpdateTime = DateTimeOffset.UtcNow.ToUnixTimeSeconds() }));
        // Elapsed time may be exactly 86400 seconds here, so a full day must already count as too
        // old.
        Assert.True(SponsorManager.ShouldRepull(new SponsorInfos { lastUpdateTime = DateTimeOffset.UtcNow.AddDays(-1).ToUnixTimeSeconds() }));
    }

    [Fact]
    public void Higher_plans_include_the_lower()
    {
        // A plan matches when its type is the same and its rank is at least the one asked for.
        // Ann's 50 covers 15 and 30 in type 1, while Bo's 15 fails at 30 and his 10 counts in type
        // 2 alone.
        var manager = new SponsorManager();
        manager.SetCurrentSponsorInfos(new SponsorInfos
        {
            sponsors =
            [
                new SponsorSaveItem { name = "Ann", plans = [new SponsorPlanSaveItem { rankType = 1, rank = 50 }] },
                new SponsorSaveItem
                {
                    name = "Bo",
                    plans = [new SponsorPlanSaveItem { rankType = 1, rank = 15 }, new SponsorPlanSaveItem { rankType = 2, rank = 10 }],
                },
            ],
        });
        Assert.Equal(["Ann", "Bo"], manager.GetSponsorPlanNames(1, 15));
        Assert.Equal(["Ann"], manager.GetSponsorPlanNames(1, 30));
        Assert.Equal(["Bo"], manager.GetSponsorPlanNames(2, 10));
        // The rank would do, but names are compared with regard to case.
        Assert.False(manager.HasSponsorPlan("ann", 1, 50));
    }

    [Fact]
    public async Task Every_page_is_asked_for_in_turn()
    {
        // Each page names its user after its number, so the names prove the order, and the count
        // proves that asking stops at total_page.
        var service = new Service(page => $$$"""{"data":{"total_page":3,"list":[{"user":{"name":"{{{page}}}"}}]}}""");
        Assert.Equal(["1", "2", "3"], (await Ask(service)).Select(item => item.User?.Name));
        Assert.Equal(3, service.Pages);
    }

    [Fact]
    public async Task A_refusal_is_an_empty_list_and_an_error_is_not()
    {
        // An answer without data gives no sponsors, whereas status 500 must throw, so that callers
        // can tell the two apart.
        Assert.Empty(await Ask(new Service(_ => """{"ec":400}""")));
        await Assert.ThrowsAsync<SponsorNetworkException>(() => Ask(new Service(_ => null)));
    }

    private static Task<List<SponsorItem>> Ask(Service service) =>
        new SponsorManager { baseUrl = "https://sponsors.invalid/api", MakeHandler = () => service }.GetAllSponsors(new TaskProgress());

    /// <summary>Answers each page with a text, or with an error where there is none.</summary>
    private sealed class Service(Func<int, string?> answer) : HttpMessageHandler
    {
        public int Pages { get; private set; }

        protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            // Counted before the check, so the first request must ask for page 1 and the next for
            // page 2.
            Pages++;
            var form = WebUtility.UrlDecode(await request.Content!.ReadAsStringAsync(cancellationToken));
            Assert.Contains($$"""params={"page":{{Pages}},"per_page":100,"user_id":""}&ts=""", form, StringComparison.Ordinal);
            return answer(Pages) is { } text
                ? new HttpResponseMessage { Content = new StringContent(text) }
                : new HttpResponseMessage(HttpStatusCode.InternalServerError);
        }
    }
}
