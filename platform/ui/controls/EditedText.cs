using System.Globalization;

namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// A text with a caret and a selection. The caret never stands inside a visible character, even if the character consists of
/// several <c>char</c> values.
/// </summary>
internal sealed class EditedText
{
    public string Text { get; private set; } = "";

    public int Caret { get; private set; }

    /// <summary>
    /// The end of the selection that is not at the caret. If nothing is selected, this is the same as <see cref="Caret"/>.
    /// </summary>
    public int Anchor { get; private set; }

    public int Start => Math.Min(Caret, Anchor);

    public int End => Math.Max(Caret, Anchor);

    public string Selection => Text[Start..End];

    public void Reset(string text)
    {
        Text = text;
        MoveTo(text.Length);
    }

    public void MoveTo(int index, bool selecting = false)
    {
        index = Math.Clamp(index, 0, Text.Length);
        Caret = index == Text.Length ? index : StartOfCharacter(index);
        if (!selecting)
            Anchor = Caret;
    }

    public void Select(int from, int to)
    {
        MoveTo(from);
        MoveTo(to, selecting: true);
    }

    public void SelectWord()
    {
        var (from, to) = (Caret, Caret);
        while (from > 0 && !char.IsWhiteSpace(Text[from - 1]))
            from--;
        while (to < Text.Length && !char.IsWhiteSpace(Text[to]))
            to++;
        Select(from, to);
    }

    /// <summary>
    /// Returns the position one character before the caret. If <paramref name="word"/> is true, returns the nearest beginning of
    /// a word before the caret.
    /// </summary>
    public int Before(bool word) =>
        word ? Text.AsSpan(0, Caret).TrimEnd().LastIndexOfAny(' ', '\n') + 1 : StartOfCharacter(Caret - 1);

    /// <summary>
    /// Returns the position one character after the caret. If <paramref name="word"/> is true, returns the beginning of the next
    /// word.
    /// </summary>
    public int After(bool word)
    {
        if (!word)
            return Caret + StringInfo.GetNextTextElementLength(Text, Caret);
        var blank = Text.AsSpan(Caret).IndexOfAny(' ', '\n');
        return blank < 0 ? Text.Length : Text.Length - Text.AsSpan(Caret + blank).TrimStart().Length;
    }

    /// <summary>
    /// Replaces the selection. If the text would exceed the limit, the insertion is cut off after a whole character. A limit of 0
    /// means that there is no limit.
    /// </summary>
    public void Replace(string insertion, int limit)
    {
        var room = limit > 0 ? limit - Text.Length + End - Start : int.MaxValue;
        var length = 0;
        while (length < insertion.Length && length + StringInfo.GetNextTextElementLength(insertion, length) is var next
            && next <= room)
            length = next;
        var start = Start;
        Text = string.Concat(Text.AsSpan(0, start), insertion.AsSpan(0, length), Text.AsSpan(End));
        Caret = Anchor = start + length;
    }

    private int StartOfCharacter(int index)
    {
        var start = 0;
        while (start < index && start + StringInfo.GetNextTextElementLength(Text, start) is var next && next <= index)
            start = next;
        return start;
    }
}
