using Game.Tests.Framework.Storage;

if (args is ["write-records", var folder])
    RecordCrashTests.WriteForEver(folder);
