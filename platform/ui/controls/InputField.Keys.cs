namespace Tessary.Platform.Ui.Controls;

public partial class InputField
{
    protected internal override void OnKeys(InputState input)
    {
        foreach (var stroke in input.Strokes)
        {
            if (!IsSelected)
                return;
            if (stroke.Key is Key.Tab or Key.Escape
                || (stroke.Key == Key.Enter && (Kind != InputKind.Paragraphs || stroke.Control)))
            {
                // A held key does not leave the field. Otherwise, a long press of Enter that closes a message would also send the
                // text below the message.
                if (stroke is { IsRepeat: true, Key: not Key.Tab })
                    continue;

                // In an empty field, Escape is not consumed. The user has typed nothing, so the key should also have its usual
                // effect, such as closing a window.
                if (stroke.Key != Key.Escape || Text != "")
                    input.Consume(stroke.Key);
                Leave(stroke);
                return;
            }

            var before = Text;
            if (stroke.Text is { } typed)
                Insert(typed);
            else if (!Navigate(stroke))
                Edit(stroke);
            Show();
            if (Text != before)
                ValueChanged?.Invoke(Text);
        }
    }

    private void Insert(string text)
    {
        if (!ReadOnly && Filter(text) is { Length: > 0 } allowed)
            edited.Replace(allowed, CharacterLimit);
    }

    private bool Navigate(KeyStroke stroke)
    {
        var layout = Label!.TextLayout;
        var line = layout.Lines[layout.LineOf(edited.Caret)];
        var collapses = !stroke.Shift && edited.End > edited.Start;
        int? target = stroke.Key switch
        {
            Key.Left => collapses ? edited.Start : edited.Before(ByWords(stroke)),
            Key.Right => collapses ? edited.End : edited.After(ByWords(stroke)),
            Key.Home => stroke.Control ? 0 : line.Start,
            Key.End => stroke.Control ? Text.Length : line.End,
            Key.Up => layout.IndexAt(new Vector2(layout.CaretAt(edited.Caret), line.Top - 1)),
            Key.Down => layout.IndexAt(new Vector2(layout.CaretAt(edited.Caret), line.Top + line.Height * Label.LineSpacing + 1)),
            _ => null,
        };
        if (target is { } index)
            edited.MoveTo(index, stroke.Shift);
        return target is not null;
    }

    private bool ByWords(KeyStroke stroke) => stroke.Control && Kind != InputKind.Password;

    private void Edit(KeyStroke stroke)
    {
        // Control together with Alt is not a shortcut, because some keyboards need both keys to type certain characters.
        var shortcut = stroke.Control && (stroke.Modifiers & KeyModifiers.Alt) == 0;
        switch (stroke.Key)
        {
            case Key.A when shortcut:
                edited.Select(0, Text.Length);
                break;
            case Key.C or Key.X when shortcut && Kind != InputKind.Password && edited.End > edited.Start:
                Stage.Get<HostDevice>().Clipboard = edited.Selection;
                if (stroke.Key == Key.X && !ReadOnly)
                    edited.Replace("", 0);
                break;
            case Key.V when shortcut:
                Insert(Stage.Get<HostDevice>().Clipboard);
                break;
            case Key.Backspace or Key.Delete when !ReadOnly:
                var byWords = ByWords(stroke);
                if (edited.End == edited.Start)
                    edited.MoveTo(stroke.Key == Key.Delete ? edited.After(byWords) : edited.Before(byWords), selecting: true);
                edited.Replace("", 0);
                break;
            case Key.Enter:
                // Consumes the key, so that Enter begins a new line but does not also trigger a button.
                Stage.Get<InputState>().Consume(Key.Enter);
                hasEnter |= !stroke.IsRepeat;
                if (hasEnter)
                    Insert("\n");
                break;
        }
    }

    private void Leave(KeyStroke stroke)
    {
        if (stroke.Key == Key.Tab)
        {
            var fields = (Label!.Canvas?.Node ?? Node).GetAllInChildren<InputField>()
                .FindAll(field => field.Enabled && field.IsInteractable);
            fields[(fields.IndexOf(this) + (stroke.Shift ? fields.Count - 1 : 1)) % fields.Count].Select();
            return;
        }

        var text = Text;
        Deselect();
        if (stroke.Key == Key.Enter)
            Submitted?.Invoke(text);
    }
}
