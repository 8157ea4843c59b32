using Host;

namespace Art;

/// <summary>Measures how loud a sound is for an ear (ITU-R BS.1770), in LUFS.</summary>
public static class Loudness
{
    const double Silence = -70;
    const double Offset = -0.691;

    public static double Measure(SoundClip clip)
    {
        var left = new float[clip.Samples.Length / 2];
        var right = new float[left.Length];
        for (int i = 0; i < left.Length; i++)
        {
            left[i] = clip[i * 2];
            right[i] = clip[i * 2 + 1];
        }
        return Measure(left, right);
    }

    internal static double Measure(float[] left, float[] right)
    {
        var energies = Blocks(Weigh(left), Weigh(right));
        var heard = energies.FindAll(energy => InLufs(energy) > Silence);
        if (heard.Count == 0)
            return Silence;
        double gate = InLufs(heard.Average()) - 10;
        return InLufs(heard.FindAll(energy => InLufs(energy) > gate).Average());
    }

    static double InLufs(double energy) => Offset + 10 * Math.Log10(energy + 1e-12);

    /// <summary>Blocks of 0.4 s, each beginning a quarter after the last; a shorter sound is one block.</summary>
    static List<double> Blocks(double[] left, double[] right)
    {
        int size = Math.Min(left.Length, SoundClip.Rate * 4 / 10);
        var energies = new List<double>();
        for (int start = 0; start + size <= left.Length; start += Math.Max(1, size / 4))
        {
            double sum = 0;
            for (int i = start; i < start + size; i++)
                sum += left[i] * left[i] + right[i] * right[i];
            energies.Add(sum / size);
        }
        return energies;
    }

    /// <summary>An ear hears high tones louder, and hardly hears the lowest.</summary>
    static double[] Weigh(float[] samples)
    {
        var exact = Array.ConvertAll(samples, sample => (double)sample);
        var shelf = Biquad(exact, 1.53084, -2.65098, 1.16908, -1.66364, 0.71260);
        return Biquad(shelf, 1, -2, 1, -1.98917, 0.98920);
    }

    static double[] Biquad(double[] x, double b0, double b1, double b2, double a1, double a2)
    {
        var y = new double[x.Length];
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0;
        for (int i = 0; i < x.Length; i++)
        {
            y[i] = b0 * x[i] + b1 * x1 + b2 * x2 - a1 * y1 - a2 * y2;
            (x2, x1) = (x1, x[i]);
            (y2, y1) = (y1, y[i]);
        }
        return y;
    }
}
