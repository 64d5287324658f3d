namespace Tessary.Client.Game.Fellowships.Editing;

/// <summary>A text field with a maximum length. It shows how many more characters the player can enter.</summary>
public sealed class RestrictedTextInput : Component
{
    [Wired] private readonly InputField input = null!;
    [Wired] private readonly Text charactersLeftText = null!;
    [Wired] private readonly int maxCharacters;

    public string GetInput() => input.Text;

    public void SetInput(string text) => input.Text = text;

    public void AddValueChangeListener(Action<string> listener) => input.ValueChanged += listener;

    protected override void OnWake()
    {
        input.CharacterLimit = maxCharacters;
        AddValueChangeListener(_ => UpdateCharactersLeft());
        UpdateCharactersLeft();
    }

    private void UpdateCharactersLeft() =>
        charactersLeftText.Text = this._("%s characters left", (maxCharacters - input.Text.Length).ToString());
}
