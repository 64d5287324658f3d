using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Profile;

/// <summary>The input field for the city's name. While the player types, a text says what is wrong with the new name.</summary>
public sealed class PlayerChangeCityNameView : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly InputField cityNameInput = null!;
    [Wired] private readonly Text validationText = null!;
    [Wired] private readonly Node validation = null!;
    [Wired] private readonly Button editButton = null!;

    [Inject] private readonly SetOwnCityNameCommand setOwnCityName = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;

    private string shownName = "";

    /// <summary>Raised when the text has changed. The parameter tells whether the profile can be saved.</summary>
    public event Action<bool>? OnCityNameValidated;

    private bool DidUserEnterInput => cityNameInput.Text != "" && cityNameInput.Text != ownPlayer.CityName;

    public void SetupUI(PlayerProfileContent profile)
    {
        ShowCurrentName();
        cityNameInput.ValueChanged += Validate;
        cityNameInput.EditEnded += OnInputFinished;
        editButton.Clicked += cityNameInput.Select;
        profile.SaveButtonWasPressed += Save;
    }

    private void Save()
    {
        if (DidUserEnterInput && CityNameUtils.IsTrimmedCityNameValid(cityNameInput.Text))
            setOwnCityName.Execute(CityNameUtils.TrimCityName(cityNameInput.Text));
    }

    private void ShowCurrentName()
    {
        cityNameInput.SetWithoutNotify(shownName = ownPlayer.CityName ?? "");
        Validate(shownName);
    }

    private void OnInputFinished(string text)
    {
        if (CityNameUtils.TrimCityName(text) == "")
            ShowCurrentName();
    }

    private void Validate(string text)
    {
        var isValid = !DidUserEnterInput || CityNameUtils.IsTrimmedCityNameValid(text);
        validation.SetActive(!isValid);
        validationText.Text = isValid ? ""
            : CityNameUtils.TrimmedNameTooShort(text) ? this._("CITY_NAME|Please use at least 4 letters!")
            : this._("CITY_NAME|Please use at most 25 letters!");
        OnCityNameValidated?.Invoke(isValid);
    }

    // Keeps the text that the player is typing, because the signal also fires for changes of the player's rank and points.
    [Inject]
    private void Listen(PlayerModelUpdatedSignal playerUpdated) => Subscribe(playerUpdated, () =>
    {
        if (cityNameInput.Text == shownName)
            ShowCurrentName();
    });
}
