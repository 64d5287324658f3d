using System.Globalization;

namespace Tessary.Client.Engine.Ui.Pickers;

/// <summary>
/// How a number field treats typing: it prevents typing, allows any number, or rounds the number to a multiple of the step.
/// </summary>
public enum FreeTextBehavior
{
    Prevent,
    Allow,
    Round,
    Floor,
    Ceil,
}

/// <summary>A field for a whole number between two limits. The player types the number, or changes it with buttons.</summary>
public sealed class IntegerNumberInputView : Component
{
    [Wired] private readonly InputField inputField = null!;
    [Wired] private readonly Button? plusButton, minusButton, maxButton;
    [Wired] private readonly FreeTextBehavior freeTextBehavior = FreeTextBehavior.Allow;

    // The button that can pay the number without another question, or the node with all such buttons. Null if there are none.
    [Wired] private readonly Node? payButton;

    private int currentValue;
    private bool isAwake;

    /// <summary>
    /// Raised after every change of <see cref="CurrentValue"/>, by the user or by code. Not raised before the component is awake.
    /// </summary>
    public event Action<IntegerNumberInputView>? ValueChanged;

    /// <summary>
    /// The number in the field. Once the component is awake, the number always lies between the two limits. Before that, the
    /// number and the limits can be set in any order.
    /// </summary>
    public int CurrentValue { get => currentValue; set => SetValue(value); }

    public int MinimumValue { get; set => Change(ref field, value); }

    public int MaximumValue { get; set => Change(ref field, value); }

    /// <summary>The value that the max button sets. If null, the button sets the maximum.</summary>
    public int? OverrideMaxButtonAmount { get; set => Change(ref field, value); }

    /// <summary>The step. The plus and minus buttons go to the next multiple of this number.</summary>
    public int IncrementValue { get; set => field = Math.Max(value, 1); } = 1;

    private int MaxAmount => OverrideMaxButtonAmount ?? MaximumValue;

    public void Select() => inputField.Select();

    protected override void OnWake()
    {
        isAwake = true;
        minusButton?.Clicked += () => SetValue((Math.Ceiling((double)currentValue / IncrementValue) - 1) * IncrementValue);
        plusButton?.Clicked += () => SetValue((Math.Floor((double)currentValue / IncrementValue) + 1) * IncrementValue);
        maxButton?.Clicked += () => SetValue(MaxAmount);
        inputField.ValueChanged += OnTyped;
        inputField.EditEnded += OnEditEnded;
        inputField.Interactable = freeTextBehavior != FreeTextBehavior.Prevent;
        SetValue(currentValue);
    }

    // Updates the buttons again, because their own components wake later and reset the appearance of the buttons.
    protected override void OnStart() => SetValue(currentValue);

    private static void Enable(Button? button, bool enabled)
    {
        button?.Interactable = enabled;
        button?.Node.Get<DesaturateShaderGroup>()?.Desaturate(!enabled);
    }

    private double Read(string text) =>
        !double.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var typed) || double.IsNaN(typed)
            ? Math.Max(MinimumValue, 0)
            : freeTextBehavior switch
            {
                FreeTextBehavior.Round => typed.RoundToNextMultipleOf(IncrementValue),
                FreeTextBehavior.Floor => typed.FloorToNextMultipleOf(IncrementValue),
                FreeTextBehavior.Ceil => typed.CeilToNextMultipleOf(IncrementValue),
                _ => typed,
            };

    // Follows the typing, so that everything that a click on the button would pay is on the screen before that click.
    private void OnTyped(string text)
    {
        if (payButton is not null)
            SetValue(Read(text), keepsTyping: true);
    }

    private void OnEditEnded(string text)
    {
        SetValue(Read(text));

        // A click on the button also ends the typing. If the number had to be corrected, that click must not pay it yet, because
        // the player has not seen it. Zeros at the front are no correction.
        if (payButton is null || inputField.Text.TrimStart('0') == text.TrimStart('0'))
            return;
        Topic.Set(payButton, new object());

        // `Topic.Set` alone would let the click pay if the hand moves during it.
        var pointer = Stage.Get<EventSystem>().Module.Pointer(0);
        if (pointer.Hit?.IsInside(payButton) == true)
            pointer.EligibleForClick = false;
    }

    private void Change<T>(ref T field, T value)
    {
        field = value;

        // A typed number that a limit has lowered counts again once the limit allows it.
        SetValue(payButton is not null && inputField.IsSelected ? Read(inputField.Text) : currentValue, keepsTyping: true);
    }

    /// <param name="wanted">A double, because the player can type a number that is too large for an int.</param>
    /// <param name="keepsTyping">Whether a text that the player is just typing stays in the field.</param>
    private void SetValue(double wanted, bool keepsTyping = false)
    {
        if (!isAwake)
        {
            currentValue = (int)wanted;
            return;
        }

        var before = currentValue;
        currentValue = (int)Math.Max(MinimumValue, Math.Min(wanted, MaximumValue));

        // A text that equals the old number counts as untouched. This does not hold if there is a pay button, because the number
        // then follows the typing.
        if (!keepsTyping || !inputField.IsSelected
            || (payButton is null && inputField.Text == before.ToString(CultureInfo.InvariantCulture)))
            inputField.Text = currentValue.ToString(CultureInfo.InvariantCulture);
        Enable(minusButton, currentValue != MinimumValue);
        Enable(plusButton, currentValue < MaximumValue);
        maxButton?.Node.SetActive(currentValue < MaxAmount);
        if (currentValue != before)
            ValueChanged?.Invoke(this);
    }
}
