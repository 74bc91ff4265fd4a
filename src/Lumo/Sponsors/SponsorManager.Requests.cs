/*
 * Fetches the whole list of supporters over HTTP, page after page. GetAllSponsors runs the loop;
 * RequestSponsors turns a page number into JSON and the answer back into objects; RequestText
 * signs that JSON with the decrypted token, posts it as a form and reports failed requests as
 * SponsorNetworkException. The public fields are read anew for each request, so they must be
 * filled before a pull starts and stay unchanged until it ends.
 */
using System.Globalization;
using System.Net.Http;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Lumo.Sponsors;

// Asks the service. Each request is signed with a token that stands nowhere in the clear.
public sealed partial class SponsorManager
{
    /// <summary>
    /// The page count in the first answer belongs to this size, so every page of a pull is asked
    /// for with the same one.
    /// </summary>
    private const int ITEMS_PER_PAGE = 100;

    /// <summary>Whose supporters are listed.</summary>
    public string userID = string.Empty;

    /// <summary>In Base64, encrypted with the key below.</summary>
    public string apiToken = string.Empty;

    /// <summary>Where the service is. Without an address nobody is asked.</summary>
    public string baseUrl = string.Empty;
    /// <summary>
    /// Joined to baseUrl with nothing in between; the slash comes from here.
    /// </summary>
    public string sponsorQueryPath = "/open/query-sponsor";
    /// <summary>
    /// In seconds and for each request by itself, so a pull of three pages may take three times as
    /// long.
    /// </summary>
    public int responseTimeout = 10;

    /// <summary>Both in hexadecimal digits.</summary>
    public string key = string.Empty;
    /// <summary>
    /// One AES block, that is 32 digits.
    /// </summary>
    public string iv = string.Empty;

    /// <summary>Carries the requests; tests have one of their own.</summary>
    public Func<HttpMessageHandler> MakeHandler { get; set; } = static () => new HttpClientHandler();

    /// <summary>What is sent with a question to prove who asks. The service knows no other digest.</summary>
    public static string Sign(string token, string parameters, string time, string user) =>
#pragma warning disable CA5351
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes($"{token}params{parameters}ts{time}user_id{user}")));
#pragma warning restore CA5351

    public static string Decrypt(string text, byte[] key, byte[] iv)
    {
        using var aes = Aes.Create();
        aes.Key = key;
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(text), iv));
    }

    /// <summary>
    /// Pages count from 1, and the bound is 1 until the first answer gives the real one. With three
    /// pages the progress goes 0, 1/3, 2/3 and then 1.
    /// </summary>
    public async Task<List<SponsorItem>> GetAllSponsors(TaskProgress progress)
    {
        var items = new List<SponsorItem>();
        var pages = 1;
        for (var page = 1; page <= pages; page++)
        {
            progress.SetProgress((page - 1f) / pages, $"Page {page}");
            var result = (await RequestSponsors(page, ITEMS_PER_PAGE)).Result;
            // Only the first answer sets the bound. Without data there the list stays empty; a
            // later page without data adds nothing and the loop goes on.
            if (page == 1)
            {
                if (result is null)
                    return items;
                pages = result.TotalPage;
            }
            items.AddRange(result?.List ?? []);
        }
        progress.SetProgress(1, "Finished");
        return items;
    }

    private async Task<GenericResp<ItemList<SponsorItem>>> RequestSponsors(int page, int numPerPage)
    {
        var parameters = JsonSerializer.Serialize(new SponsorQueryParams(page, numPerPage, string.Empty));
        var answer = await RequestText(baseUrl + sponsorQueryPath, parameters);
        // The JSON text "null" becomes an empty answer here, so the caller has only Result to
        // test.
        return JsonSerializer.Deserialize<GenericResp<ItemList<SponsorItem>>>(answer) ?? new GenericResp<ItemList<SponsorItem>>();
    }

    private async Task<string> RequestText(string url, string parameters)
    {
        // Time and parameters are each made once, because the signature must cover the very
        // characters that the form carries.
        var time = DateTimeOffset.UtcNow.ToUnixTimeSeconds().ToString(CultureInfo.InvariantCulture);
        using var client = new HttpClient(MakeHandler()) { Timeout = TimeSpan.FromSeconds(responseTimeout) };
        using var form = new FormUrlEncodedContent(
            [new("user_id", userID), new("params", parameters), new("ts", time), new("sign", Sign(DecryptToken(), parameters, time, userID))]);
        try
        {
            using var response = await client.PostAsync(new Uri(url), form);
            if (!response.IsSuccessStatusCode)
                throw new SponsorNetworkException("赞助者服务器发送了一个错误响应。");
            return await response.Content.ReadAsStringAsync();
        }
        catch (HttpRequestException exception) when (exception.HttpRequestError is HttpRequestError.InvalidResponse or HttpRequestError.ResponseEnded)
        {
            throw new SponsorNetworkException("处理赞助者服务器发送的数据时发生错误。", exception);
        }
        catch (Exception exception) when (exception is HttpRequestException or TaskCanceledException)
        {
            // HttpClient also reports a timeout as TaskCanceledException. This catch must stay
            // below the narrower one, whose exceptions it would otherwise take.
            throw new SponsorNetworkException("无法连接至赞助者服务器。", exception);
        }
    }

    // The question is asked all the same, and refused by the service.
    private string DecryptToken()
    {
        if (apiToken.Length == 0)
            return string.Empty;
        // Bad hexadecimal or Base64 gives a FormatException, a wrong key size or padding a
        // CryptographicException, an iv of the wrong length an ArgumentException.
        try
        {
            return Decrypt(apiToken, Convert.FromHexString(key), Convert.FromHexString(iv));
        }
        catch (Exception exception) when (exception is FormatException or CryptographicException or ArgumentException)
        {
            Log.LogError($"解密失败: {exception.Message}");
            return string.Empty;
        }
    }
}
