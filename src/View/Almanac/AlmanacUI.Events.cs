/*
 * Gathers the events of the almanac's pages into events of the whole, so that a listener needs to
 * know only AlmanacUI. OnCreate registers the pages by type and subscribes to each; Listen adds
 * what book pages offer. Most handlers put the page's type in front of what the page reported,
 * since the same index or link can occur on several pages.
 */
using Lumo.Platform.Pointers;

namespace Lumo.View.Almanac;

// What the player does, and on which page.
public sealed partial class AlmanacUI
{
    /// <summary>Told whether it was on one of the pages behind the first.</summary>
    public event Action<bool>? OnReturnClick;
    public event Action<IndexAlmanacPage.ButtonType>? OnIndexButtonClick;
    public event Action<PointerEvent>? OnCommandBlockClick;
    /// <summary>
    /// Comes without a page type, so the two layouts of the contraptions look the same to a
    /// listener.
    /// </summary>
    public event Action<int, PointerEvent>? OnContraptionEntryClick;
    public event Action<AlmanacPageType, int>? OnMiscEntryClick;
    /// <summary>
    /// The page, then the group on it, then the entry within that group.
    /// </summary>
    public event Action<AlmanacPageType, int, int>? OnGroupEntryClick;
    public event Action<AlmanacPageType>? OnZoomClick;
    public event Action<AlmanacPageType, string>? OnDescriptionIconEnter;
    public event Action<AlmanacPageType, string>? OnDescriptionIconExit;
    public event Action<AlmanacPageType, string>? OnDescriptionIconDown;
    public event Action<AlmanacPageType, string>? OnDescriptionLinkClick;
    public event Action<AlmanacPageType, int>? OnTagIconEnter;
    public event Action<AlmanacPageType, int>? OnTagIconExit;
    public event Action<AlmanacPageType, int>? OnTagIconDown;
    public event Action? OnZoomReturnClick;
    public event Action<bool>? OnZoomPageButtonClick;

    protected override void OnCreate()
    {
        // Only pages registered here are reached by the loop below; a new page type left out would
        // have its return button unheard.
        almanacPages[AlmanacPageType.Index] = indexUI;
        almanacPages[AlmanacPageType.ContraptionsStandalone] = standaloneContraptions;
        almanacPages[AlmanacPageType.ContraptionsMobile] = mobileContraptions;
        almanacPages[AlmanacPageType.Enemies] = enemies;
        almanacPages[AlmanacPageType.Artifacts] = artifacts;
        almanacPages[AlmanacPageType.Miscs] = miscs;
        foreach (var (type, page) in almanacPages)
        {
            // The type is captured for each page: Index reports false, and Enemies, for example,
            // true.
            page.OnReturnClick += () => OnReturnClick?.Invoke(type != AlmanacPageType.Index);
            if (page is BookAlmanacPage book)
                Listen(type, book);
        }
        indexUI.OnButtonClick += button => OnIndexButtonClick?.Invoke(button);
        // The zoom page is not among the registered pages, so its return has an event of its own
        // and does not raise OnReturnClick.
        zoomPage.OnReturnClick += () => OnZoomReturnClick?.Invoke();
        zoomPage.OnPageButtonClick += next => OnZoomPageButtonClick?.Invoke(next);
    }

    /// <summary>
    /// Runs once for each book page; a second call for the same page would double its events, as
    /// these lambdas are not kept for removal.
    /// </summary>
    private void Listen(AlmanacPageType type, BookAlmanacPage book)
    {
        book.OnDescriptionIconEnter += link => OnDescriptionIconEnter?.Invoke(type, link);
        book.OnDescriptionIconExit += link => OnDescriptionIconExit?.Invoke(type, link);
        book.OnDescriptionIconDown += link => OnDescriptionIconDown?.Invoke(type, link);
        book.OnDescriptionLinkClick += link => OnDescriptionLinkClick?.Invoke(type, link);
        book.OnTagIconEnter += index => OnTagIconEnter?.Invoke(type, index);
        book.OnTagIconExit += index => OnTagIconExit?.Invoke(type, index);
        book.OnTagIconDown += index => OnTagIconDown?.Invoke(type, index);
        // These checks add to the shared events above and do not replace them.
        if (book is ContraptionAlmanacPage contraptions)
        {
            contraptions.OnEntryClick += (index, pointer) => OnContraptionEntryClick?.Invoke(index, pointer);
            contraptions.OnCommandBlockClick += pointer => OnCommandBlockClick?.Invoke(pointer);
        }
        if (book is MiscAlmanacPage misc)
        {
            misc.OnGroupEntryClick += (group, index) => OnGroupEntryClick?.Invoke(type, group, index);
            misc.OnZoomClick += () => OnZoomClick?.Invoke(type);
            misc.OnEntryClick += index => OnMiscEntryClick?.Invoke(type, index);
        }
    }
}
