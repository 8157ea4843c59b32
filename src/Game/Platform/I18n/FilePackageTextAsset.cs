using System.Text;

namespace OrvaneSDK.IO;

/// <summary>Several named files in one: "OSFP", a version, an index with lengths and names, then the files.</summary>
public static class FilePackageTextAsset
{
    public const uint CurrentVersion = 1;
    const int HeaderSize = 12;

    static ReadOnlySpan<byte> StrChecked => "OSFP"u8;

    /// <summary>One file for a package.</summary>
    public readonly record struct FileHandle(string Name, byte[] Bytes);

    /// <summary>Where a file lies in its package.</summary>
    public readonly record struct FileInfo(string FileName, int Start, int Length);

    /// <summary>Writes a package and closes the stream.</summary>
    public static void Writer(Stream outStream, IReadOnlyCollection<FileHandle> files)
    {
        using var writer = new BinaryWriter(outStream, Encoding.UTF8);
        using var index = new MemoryStream();
        using var indexWriter = new BinaryWriter(index, Encoding.UTF8);
        foreach (var file in files)
        {
            indexWriter.Write(file.Bytes.Length);
            indexWriter.Write(file.Name);
        }
        writer.Write(StrChecked);
        writer.Write(CurrentVersion);
        writer.Write((uint)index.Length);
        writer.Write(index.ToArray());
        foreach (var file in files)
            writer.Write(file.Bytes);
    }

    /// <summary>Gives out the files of a package without copying them.</summary>
    public sealed class Reader(byte[] bytes)
    {
        readonly OrderedDictionary<string, FileInfo> fileInfos = [];

        public void ReadHeader()
        {
            fileInfos.Clear();
            if (bytes.Length < HeaderSize || !bytes.AsSpan(0, 4).SequenceEqual(StrChecked))
                throw new BadLanguageTextAsset();
            using var reader = new BinaryReader(new MemoryStream(bytes, writable: false), Encoding.UTF8);
            reader.BaseStream.Position = 4;
            if (reader.ReadUInt32() > CurrentVersion)
                return;
            long start = HeaderSize + reader.ReadUInt32();
            long indexEnd = start;
            while (reader.BaseStream.Position < indexEnd)
            {
                int length = reader.ReadInt32();
                string name = reader.ReadString();
                if (length < 0 || start + length > bytes.Length)
                    throw new BadLanguageTextAsset();
                fileInfos[name] = new FileInfo(name, (int)start, length);
                start += length;
            }
        }

        public Stream GetFile(string fileName)
        {
            var info = fileInfos[fileName];
            return new MemoryStream(bytes, info.Start, info.Length, writable: false);
        }

        public IEnumerable<string> FileNames() => fileInfos.Keys;
    }
}
