namespace Host;

/// <summary>
/// Where a text may go on in a new line. Languages that write words without gaps, such as Thai, mark their ends in the
/// texts by a space without width (U+200B).
/// </summary>
static class LineBreaks
{
    /// <summary>What may not begin a line in Chinese and Japanese, and what may not end one.</summary>
    const string Closing = "、。，．：；！？）］｝」』】》〉〕…ー々ぁぃぅぇぉっゃゅょァィゥェォッャュョ”’%!?.,:;)]}";
    const string Opening = "（［｛「『【《〈〔“‘([{";

    public static LineBreak At(ReadOnlySpan<char> letters, int index)
    {
        char letter = letters[index];
        if (letter == '\n')
            return LineBreak.Always;
        char before = index > 0 ? letters[index - 1] : '\0';
        if (letter is ' ' or '\u200B' or '\u3000')
            return before == Markup.Sign ? LineBreak.None : LineBreak.Gap;      // a number stays with its picture
        bool follows = before != '\0' && !char.IsWhiteSpace(before);
        return follows && IsBetween(before, letter) ? LineBreak.Before : LineBreak.None;
    }

    static bool IsBetween(char before, char letter)
    {
        if (before == '-')
            return char.IsLetter(letter);
        if (Closing.Contains(letter) || Opening.Contains(before))
            return false;
        return Fonts.Language == "ja" ? IsPhraseEnd(before, letter) : IsIdeograph(before) || IsIdeograph(letter);
    }

    /// <summary>
    /// Japanese phrases end in hiragana or a full stop, so most of their words stay whole. The polite beginnings of a
    /// word, such as in お茶, belong to what follows.
    /// </summary>
    static bool IsPhraseEnd(char before, char letter) =>
        IsHiragana(before) ? !IsHiragana(letter) && before is not ('お' or 'ご') : "、。，：！？）」』】…".Contains(before);

    static bool IsHiragana(char letter) => letter is >= '\u3041' and <= '\u309F';

    /// <summary>Chinese and Japanese letters stand without gaps; Korean words have them.</summary>
    static bool IsIdeograph(char letter) =>
        Script.IsWide(letter) && letter is not (>= '\u1100' and <= '\u11FF' or >= '\uAC00' and <= '\uD7FF')
        || char.IsHighSurrogate(letter);
}
