/*
 * Makes the keeper talk by himself and about the product under the pointer. UpdateChat counts down
 * two timers on each frame, one until the next random line and one until the line is hidden.
 * Pointing at a product shows its message and halts both timers until the pointer leaves.
 */
namespace Lumo.Store;

// What the keeper says while nobody buys anything.
public sealed partial class StoreController
{
    private const float MAX_CHAT_TIMEOUT = 10;
    private const float MAX_CHAT_FADE_TIMEOUT = 5;
    private const string CONTEXT = "store_talk";

    private readonly RandomGenerator chatRNG = new(Random.Shared.Next());
    private float chatTimeout;
    private float chatFadeTimeout;
    private bool pointingProduct;
    /// <summary>
    /// Set by SetPreset; it selects the chats and the product messages.
    /// </summary>
    private NamespaceID? characterId;

    /// <summary>
    /// Display calls this, so the first line comes ten seconds after the shop opens.
    /// </summary>
    public void ResetChatTimeout() => chatTimeout = MAX_CHAT_TIMEOUT;

    public void ShowChat()
    {
        if (Main.StoreManager.GetRandomChat(characterId, chatRNG) is not { } chat)
            return;
        ui.ShowTalk(GetTranslatedString(CONTEXT, chat.Text));
        if (NamespaceID.IsValid(chat.Sound))
            Main.SoundManager.Play2D(chat.Sound);
    }

    private static string GetTranslatedString(string context, string text, params object?[] args) =>
        string.IsNullOrEmpty(text) ? string.Empty : Main.LanguageManager.GetTextParticular(text, context, args);

    private void UpdateChat(float deltaTime)
    {
        if (pointingProduct || talkController.IsTalking)
            return;
        chatTimeout -= deltaTime;
        // Both timers restart together, even if there was no chat to show: a line stands for five
        // seconds, and the next follows five seconds later.
        if (chatTimeout <= 0)
        {
            ShowChat();
            (chatTimeout, chatFadeTimeout) = (MAX_CHAT_TIMEOUT, MAX_CHAT_FADE_TIMEOUT);
        }
        chatFadeTimeout -= deltaTime;
        if (chatFadeTimeout <= 0)
            ui.HideTalk();
    }

    private void OnProductPointerEnter(int index)
    {
        if (Main.ResourceManager.GetProductMeta(GetCurrentProduct(index)) is not { } product)
            return;
        pointingProduct = true;
        ui.ShowTalk(GetTranslatedString(CONTEXT, product.GetMessage(characterId)));
    }
}
