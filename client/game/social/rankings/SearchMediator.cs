/*
 * Sends a name search to the server and hands the matches to the list that uses it. The owner
 * calls Setup with its callbacks; a click or a submit then runs Search, which locks the button
 * until the request reports back. The matches do not come through that callback:
 * SearchResultUpdatedSignal announces them, and GetSearchResult of the subclass reads them.
 * HasResult, shared by these paths, tells whether the list shows matches or its normal content.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A search field for the names in a ranking. A list in the same window shows the results.</summary>
public abstract class SearchMediator<T> : SceneObjectWithSignalSubscriber
{
    private const int MinCharacters = 3;

    [Wired] private readonly SimpleButtonComponent searchButton = null!;
    [Wired] private readonly InputField input = null!;

    [Inject] private readonly SearchRankingCommand searchRanking = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ICurrentRankDataProvider results = null!;

    private Action<IEnumerable<T>>? resultAction;
    private Action? clearedAction;

    /// <summary>Whether the list shows the result of a search.</summary>
    public bool HasResult { get; private set; }

    protected ICurrentRankDataProvider Results => results;

    protected abstract RankingType RankingType { get; }

    protected abstract string NoResultText { get; }

    protected abstract int CharacterLimit { get; }

    /// <summary>
    /// Results that arrive before this call reach no list, as both callbacks are still null then.
    /// </summary>
    public void Setup(Action<IEnumerable<T>> result, Action? cleared = null)
    {
        resultAction = result;
        clearedAction = cleared;
    }

    /// <summary>Clears the search. To be called before the list shows something else.</summary>
    public void Forget()
    {
        HasResult = false;
        input.Text = "";
    }

    protected abstract IReadOnlyList<T> GetSearchResult();

    protected override void OnStart()
    {
        searchButton.AddOnClickListener(Search);
        input.Submitted += _ => Search();
        input.CharacterLimit = CharacterLimit;
    }

    /// <summary>
    /// The signal carries its ranking type, so a result for another ranking is skipped. An empty
    /// result still counts as one: the message appears, HasResult becomes true and the list
    /// receives zero entries.
    /// </summary>
    [Inject]
    private void Initialize(SearchResultUpdatedSignal resultUpdated) => Subscribe(resultUpdated, type =>
    {
        if (type != RankingType)
            return;
        var result = GetSearchResult();
        if (result.Count == 0)
            Say(NoResultText);
        HasResult = true;
        resultAction?.Invoke(result);
    });

    private void Search()
    {
        // Submitting the field bypasses the button, so this check stops a second request while one
        // is pending.
        if (!searchButton.IsButtonActive)
            return;
        var text = input.Text;
        // Whitespace does not count: "a b c" has 3 letters and is sent as typed, while "ab " has 2
        // and is refused. An empty field gives no message and only restores the list.
        if (text.Count(letter => !char.IsWhiteSpace(letter)) < MinCharacters)
        {
            if (text != "")
                Say(this._("SEARCH|Please use at least 3 characters."));
            HasResult = false;
            clearedAction?.Invoke();
            return;
        }

        searchButton.DeactivateButton();
        searchRanking.Execute(
            RankingType, text, new BaseRequestCallback(searchButton.ActivateButton, _ => searchButton.ActivateButton()));
    }

    private void Say(string message)
    {
        // After the message, the player can type another name.
        input.Select();
        openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam.Create(this._("No search results"), message).SetShowCancel(false));
    }
}
