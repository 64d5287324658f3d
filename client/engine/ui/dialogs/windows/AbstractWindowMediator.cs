namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

/// <summary>
/// The base class of all windows. It belongs on the node with the window's <see cref="Windows.DialogComponent"/> and canvas. It
/// adds the frame with its title, banner and help button, loads the contents of the tabs, and plays the show and hide animations.
/// </summary>
public abstract partial class AbstractWindowMediator : SceneObjectWithSignalSubscriber
{
    /// <summary>Room for the ribbon and the round buttons, which stick out of the frame.</summary>
    private const float ScreenMargin = 50;

    private IDialogGuide guide = null!;
    private OpenDialogCommand openDialogCommand = null!;
    private CloseDialogCommand closeDialogCommand = null!;
    private DialogWasDestroyedSignal.Trigger? destroyedTrigger;

    /// <summary>Set by <see cref="Init"/>.</summary>
    public OpenedDialogData DialogData { get; private set; } = null!;

    /// <summary>The root node of the window's template. It is destroyed after the window has closed.</summary>
    public Node RootSceneNode { get => field ?? Node; internal set; }

    public DialogComponent DialogComponent => field ??= Node.Require<DialogComponent>();

    public Button? CloseButton => DialogStyle.CloseButton;

    public AbstractSearchFieldComponent? AbstractSearchField => DialogStyle.AbstractSearchField;

    public SortPanelComponent? SortPanel => DialogStyle.SortPanel;

    /// <summary>The content of the tab to open first.</summary>
    protected DialogBase? InitialTab { get; set; }

    /// <summary>The window's frame. Not available before <see cref="SetupDialog"/>.</summary>
    protected DialogDefaultStyle DialogStyle { get; private set; } = null!;

    private Canvas Canvas => field ??= Node.Require<Canvas>();

    /// <summary>Builds the whole window, but does not show it yet.</summary>
    public virtual void Init(OpenedDialogData dialogData)
    {
        DialogData = dialogData;
        InitialTab = dialogData.ContentToShow;
        Canvas.Enabled = false;
        SetupDialog();
    }

    [Callable]
    public virtual void Close() => closeDialogCommand.Execute(DialogData);

    /// <summary>Called when the player clicks the X, presses Escape or taps outside the window.</summary>
    public void Leave()
    {
        if (CurrentContent is { } content)
            content.Leave();
        else
            Close();
    }

    public void SetupSortOrder(int sortOrder) => Canvas.SortingOrder = sortOrder;

    public void SetWindowTitle(string text) => DialogStyle.SetTitle(text, "");

    public void ShowSearchField() => DialogStyle.UpdateSearchField(true);

    public void HideSearchField() => DialogStyle.UpdateSearchField(false);

    public void ShowSortPanel() => DialogStyle.UpdateSortPanel(true);

    public void HideSortPanel() => DialogStyle.UpdateSortPanel(false);

    public void ShowCloseButton() => DialogStyle.UpdateCloseButton(true);

    public void HideCloseButton() => DialogStyle.UpdateCloseButton(false);

    public void SetBannerText(string text) => DialogStyle.BannerText?.Text = text;

    public void SetBannerColor(Color color) => DialogStyle.BannerText?.Color = color;

    public void ResetBannerColor() => SetBannerColor(Color.White);

    /// <summary>
    /// Resizes the frame to fit its content, if the window's template asks for that. Contents call this method when their size
    /// has changed. A frame larger than the screen is scaled down, so that its buttons can be reached.
    /// </summary>
    public void FitToContent()
    {
        if (!DialogComponent.FitToContent)
            return;
        var frame = DialogStyle.WindowContainer;
        DialogHelper.AdjustSizeBasedOnContent(frame, DialogStyle.ContentContainer, DialogHelper.DIALOG_MIN_SIZE);
        var room = (Canvas.ReferenceResolution - new Vector2(2 * ScreenMargin)) / frame.Size;
        frame.LocalScale = new Vector2(Math.Min(1, Math.Min(room.X, room.Y)));
    }

    /// <summary>Shows the title with a level beside it, and plays a short animation to draw attention to the title.</summary>
    protected void SetWindowTitle(string text, string level)
    {
        DialogStyle.SetTitle(text, level);
        DialogStyle.AnimateTitle();
    }

    protected void ShowLoadingSpinner() => DialogStyle.LoadingBlocker?.Show();

    protected void ShowLoadingSpinnerImmediately() => DialogStyle.LoadingBlocker?.ShowImmediate();

    protected void HideLoadingSpinner() => DialogStyle.LoadingBlocker?.Hide();

    protected virtual void SetupDialog()
    {
        var holder = Node.Children is [var first, ..] ? first : Node;
        DialogStyle = DialogHelper.LoadStyle(DialogComponent.StyleName, holder)?.GetInChildren<DialogDefaultStyle>()
            ?? throw new InvalidOperationException($"There is no window style \"{DialogComponent.StyleName}\".");
        DialogStyle.SetComponentData(DialogComponent);
        DialogStyle.RegisterLeftRightArrowListeners(OnLeftArrowClicked, OnRightArrowClicked);
        SetWindowTitle(DialogComponent.TitleKey == "" ? "" : this._(DialogComponent.TitleKey));
        UpdateBanner();
        UpdateTabTexts();
        UpdateHelpButton();
        UpdateArrowVisibility();
        UpdateFavouriteFlag();
        LoadContent();
        OpenTab(InitialTab);
    }

    protected virtual void LoadContent()
    {
        if (DialogComponent.ShowCloseButton)
            DialogStyle.RegisterCloseButtonClickListener(Leave);
        DialogStyle.UpdateCloseButton(DialogComponent.ShowCloseButton);
        ConfigureWindow();
    }

    protected virtual void UpdateFavouriteFlag() => DialogStyle.FavouriteFlag?.SetActive(ShouldShowFavouriteFlag());

    protected virtual bool ShouldShowFavouriteFlag() => false;

    protected virtual void UpdateArrowVisibility() => DialogStyle.ShowLeftRightArrows(ShouldShowLeftRightArrows());

    protected virtual bool ShouldShowLeftRightArrows() => false;

    protected virtual void OnLeftArrowClicked()
    {
    }

    protected virtual void OnRightArrowClicked()
    {
    }

    protected override void OnDestroy()
    {
        if (DialogData is not null)
            destroyedTrigger?.Fire(DialogData);
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(
        IDialogGuide guide, OpenDialogCommand open, CloseDialogCommand close,
        DialogWasDestroyedSignal.Trigger destroyed)
    {
        this.guide = guide;
        openDialogCommand = open;
        closeDialogCommand = close;
        destroyedTrigger = destroyed;
    }

    private void UpdateBanner()
    {
        var style = CurrentTab is { OverrideBanner: true } tab ? tab.OverrideBannerStyle : DialogComponent.BannerStyle;
        DialogStyle.BannerContainer?.SetActive(style != DialogBannerStyle.None);
        DialogStyle.CountdownObject?.SetActive(style == DialogBannerStyle.Countdown);
        if (style == DialogBannerStyle.Text)
            SetBannerText(DialogComponent.BannerText);
    }

    private void UpdateHelpButton()
    {
        if (DialogStyle is not { HelpButton: { } button, HelpButtonContainer: { } container })
            return;
        var key = CurrentTab is { OverrideHelpScreen: not "" } tab ? tab.OverrideHelpScreen : DialogComponent.HelpScreenKey ?? "";
        var hasHelp = key != "" && guide.HasHelp(key);
        if (key != "" && !hasHelp)
            ErrorTracking.RecordException(
                "HelpScreenKeyInvalid", $"Could not find help screen key: {key}, for dialog: {DialogData.Dialog}");
        container.SetActive(hasHelp);
        button.RemoveAllListeners();

        // The ordinary help window would open behind a modal window, so modal windows use a modal help window.
        button.Clicked += () => openDialogCommand.Execute(
            DialogData.Dialog.IsModal ? DialogConstants.HelpGenericModal : DialogConstants.HelpGeneric, key);
    }
}
