namespace Marrowfel;

/// <summary>A box or a hero draw.</summary>
public sealed class TreasureBox
{
    /// <summary>Box number.</summary>
    public int BoxID;

    /// <summary>Box or draw kind (key).</summary>
    public Typeofdraw type;

    /// <summary>
    /// Draw-count ranges, each a minimum and a maximum joined by "_" (a maximum of -1 leaves the range open); entry i
    /// selects the pool in entry i of CaseId.
    /// </summary>
    public string[] Times = [];

    /// <summary>Box points gained per opening.</summary>
    public int Points;

    /// <summary>Box pool ids (EquipContentConfig), parallel to Times; entry 0 is the default.</summary>
    public int[] CaseId = [];

    /// <summary>Draws per opening.</summary>
    public int Num;

    /// <summary>When greater than 0, the pool of the last draw of an opening.</summary>
    public int CaseIdAdd;

    /// <summary>The pool for the n-th draw of this kind; later ranges go before earlier ones.</summary>
    public int? PoolOfDraw(int count)
    {
        for (int i = Times.Length - 1; i >= 0; i--)
        {
            string[] range = Times[i].Split(Common.PoolSplit);
            var (first, last) = (int.Parse(range[0]), int.Parse(range[1]));
            if (count >= first && (count <= last || last == -1))
                return CaseId[i];
        }
        return null;
    }
}
