using SkiaSharp;

namespace Host;

/// <summary>
/// The large opaque rectangles of a picture, from front to back, in pixels. What lies under them isn't painted: nobody
/// sees it, and without a strong graphics card each pixel counts.
/// </summary>
sealed class Covers
{
    /// <summary>The part of the picture that is worth the work.</summary>
    const float Least = 1 / 200f;

    readonly List<SKRect> boxes = [];
    float least;

    public int Count => boxes.Count;

    public void Begin(SKRectI picture)
    {
        boxes.Clear();
        least = Least * picture.Width * picture.Height;
    }

    public void Add(SKRect box)
    {
        // A pixel that is covered in part lets the rest through.
        var whole = new SKRect(
            MathF.Ceiling(box.Left), MathF.Ceiling(box.Top), MathF.Floor(box.Right), MathF.Floor(box.Bottom));
        if (IsLarge(whole))
            boxes.Add(whole);
    }

    /// <summary>Whether one of the first covers hides a box.</summary>
    public bool Hide(SKRect box, int first)
    {
        for (int i = 0; i < first; i++)
            if (boxes[i].Contains(box))
                return true;
        return false;
    }

    /// <summary>The last one of the first covers that hides a good part of a box; -1 for none.</summary>
    public int FindOver(SKRect box, int first)
    {
        int i = first - 1;
        while (i >= 0 && !IsLarge(SKRect.Intersect(boxes[i], box)))
            i--;
        return i;
    }

    public SKRect this[int index] => boxes[index];

    public bool IsLarge(SKRect box) => box.Width > 0 && box.Width * box.Height >= least;
}
